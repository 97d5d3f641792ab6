import { useSetAtom, useStore } from 'jotai';
import { useRef } from 'react';
import type { ChatMessage } from '@/core/records/message';
import { rewardedMessagesAtom } from '@/core/state/chatScreenAtoms';
import { t } from '@/i18n/text';
import { showToast } from '@/ui/dialogs/toast';
import { onCorrectionUpdateSetMessage, onSubmitEditingHandler } from '../messageUpdates';
import { CorrectMeModal } from './CorrectMeModal';

type CorrectionExerciseProps = {
  chatMessage: ChatMessage;
  translation: string;
  onClose: () => void;
  /** The learner has said the better sentence. */
  onCorrected: () => void;
};

/** Leaves time to see the last word turn green. */
const CORRECTED_DELAY = 1300;

/** The learner says the better sentence, which then takes the place of their own. */
export function CorrectionExercise(props: CorrectionExerciseProps) {
  const { chatMessage, translation, onClose, onCorrected } = props;
  const correctMessage = useCorrectMessage(chatMessage);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const handleCorrect = (...result: SaidCorrection) => {
    // A double press reports twice.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      correctMessage(...result);
      onCorrected();
    }, CORRECTED_DELAY);
  };
  return (
    <CorrectMeModal
      visible
      onClose={onClose}
      correction={chatMessage.content.correction ?? ''}
      translation={translation}
      onCorrect={handleCorrect}
    />
  );
}

type SaidCorrection = [pronounced: string, translation: string | undefined, isEdited: boolean];

/** A sentence with another sense is sent anew, and takes the place of the message. */
function useCorrectMessage(chatMessage: ChatMessage) {
  const store = useStore();
  const setRewarded = useSetAtom(rewardedMessagesAtom);
  return (...[pronounced, translation, isEdited]: SaidCorrection) => {
    if (isEdited) {
      onSubmitEditingHandler(store, pronounced, chatMessage).catch((error) => {
        console.error('The mended message could not be sent:', error);
        const text1 = t('components.ChatColumns.MessageColumn.ChatInput.', 'recordingFailed');
        showToast({ type: 'error', text1 });
      });
      return;
    }
    setRewarded((ids) => [...ids, chatMessage.id]);
    onCorrectionUpdateSetMessage(store, chatMessage.id, {
      correctionStatus: 'corrected',
      correction: pronounced,
      originalMessage: chatMessage.content.textLearn,
      textLearn: pronounced,
      // Without a new one the meaning of the old sentence must not stay.
      textKnown: translation ?? '',
    });
  };
}
