import { useStore } from 'jotai';
import { useEffect } from 'react';
import { chatInputRefAtom, isCorrectionModalOpenAtom } from '@/core/state/chatScreenAtoms';
import { useText } from '@/i18n/useText';
import { stopAllTTS } from '@/speech/playback';
import { PronunciationExerciseCard } from '@/speech/pronunciation/PronunciationExerciseCard';
import { Modal } from '@/ui/base/Modal';

type CorrectMeModalProps = {
  visible: boolean;
  onClose: () => void;
  correction: string;
  translation: string;
  /** False keeps the learner to this sentence. */
  canEditTranslation?: boolean;
  /** Gets what was said, its translation, and whether the learner meant something else. */
  onCorrect: (pronounced: string, translation: string | undefined, isEdited: boolean) => void;
};

/** Lets the learner say the better sentence. */
export function CorrectMeModal({ visible, onClose, ...exercise }: CorrectMeModalProps) {
  const t = useText();
  return (
    <Modal
      aria-label={t('components.exercises.pronunciation.', 'title.default')}
      visible={visible}
      canClose
      onClose={onClose}
    >
      {visible && <Exercise {...exercise} />}
    </Modal>
  );
}

/** Nothing else speaks or listens meanwhile. */
function Exercise({
  correction,
  translation,
  canEditTranslation = true,
  onCorrect,
}: Omit<CorrectMeModalProps, 'visible' | 'onClose'>) {
  const store = useStore();
  useEffect(() => {
    store.set(isCorrectionModalOpenAtom, true);
    stopAllTTS();
    store.get(chatInputRefAtom).current?.stopListening();
    return () => store.set(isCorrectionModalOpenAtom, false);
  }, [store]);
  return (
    <PronunciationExerciseCard
      textToPronounce={correction}
      translation={{ value: translation }}
      canEditTranslation={canEditTranslation}
      onCorrect={onCorrect}
    />
  );
}
