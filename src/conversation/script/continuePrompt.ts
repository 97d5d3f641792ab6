import type { RefObject } from 'react';
import { trackActivity } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import { platformWriteAll } from '@/core/platform/cloud/database';
import type { ChatMessage } from '@/core/records/message';
import type { ChatInputHandle } from '@/core/state/chatScreenAtoms';
import { showToast } from '@/ui/dialogs/toast';
import {
  emptyTranscriptFields,
  filterMsgsUserToPartner,
  getChatDocument,
  updateFirestoreTranscript,
} from '../data/chatRecords';
import {
  deleteTutorMessages,
  findMessagesAfterTimestamp,
  getMessagesFromConversation,
  hasOpenPreparedTurn,
  toChatMessages,
} from '../data/messageStore';
import { postTutorLine, runStep } from './mockMessage';
import type { ScriptContext } from './scriptContext';

type ContinuePromptContext = ScriptContext & {
  /** Leaving the chat takes an answer back. */
  isOpen: () => boolean;
  isGuided: boolean;
  chatInputRef: RefObject<ChatInputHandle | null>;
  /** Gets the number of messages to the partner that earlier visits have left. */
  nSentMsgsOnContinueRef: { current: number };
  /** Ids of the messages whose correction needs no reward any more. */
  setRewardedMessages: (ids: string[]) => void;
  /** Lets the chat screen listen to the messages. */
  setConversationSetupDone: (isDone: boolean) => void;
};

/** Asks whoever reopens a chat whether to go on with it or to start anew. */
export async function handleContinueConversation(context: ContinuePromptContext): Promise<void> {
  const { t, transcriptId, chatMessages, isOpen } = context;
  await deleteTutorMessages(transcriptId);

  let isAnswered = false;
  /** Takes one answer at a time; after a failure the learner is asked again. */
  async function answer(type: 'continue' | 'new', prepare: () => Promise<void>) {
    if (isAnswered) return;
    isAnswered = true;
    const asked = chatMessages.valueRef.current;
    try {
      await prepare();
      if (!isOpen()) return;
    } catch (error) {
      if (!isOpen()) return;
      isAnswered = false;
      chatMessages.setValue(asked);
      console.error('The conversation could not be taken up again:', error);
      showToast({ type: 'error', text1: t('common.', 'error') });
      return;
    }
    openConversation(context);
    trackActivity({
      mixpanel: true,
      ads: false,
      event: mixpanelEvents.redoConversation,
      properties: { type },
    });
  }

  const question = t('screens.chat.index.', 'hardcodedResponses.continuePastConvTutor.0');
  await postTutorLine(context, question, {
    onlyUpdateLocalState: true,
    actions: [
      {
        element: 'button',
        type: 'secondary',
        text: t('screens.chat.index.', 'continueButton'),
        iconName: 'chevron-right-outline',
        action: () => runStep(answer('continue', () => takeUp(context))),
      },
      {
        element: 'button',
        type: 'primary',
        text: t('screens.chat.index.', 'startNew'),
        iconName: 'plus-outline',
        action: () => runStep(answer('new', () => startAnew(context))),
      },
    ],
  });
}

async function takeUp(context: ContinuePromptContext) {
  const { transcriptId, user, isGuided } = context;
  const { snapshot } = await getMessagesFromConversation(transcriptId);
  const messages = toChatMessages(snapshot.docs);
  context.nSentMsgsOnContinueRef.current = filterMsgsUserToPartner(messages, user.uid).length;
  const isUnanswered = messages[0]?.from === user.uid;
  // A guided learner goes on with their next turn; without one, they too need the partner's answer.
  if (isUnanswered && !(isGuided && (await hasOpenPreparedTurn(transcriptId, messages)))) {
    updateFirestoreTranscript({ messageState: 'loading', lastSender: user.uid }, transcriptId);
  }
  context.chatMessages.setValue(messages);
  context.setRewardedMessages(getCorrectedIds(messages));
}

export const getCorrectedIds = (messages: ChatMessage[]) =>
  messages.filter(isCorrected).map(({ id }) => id);

const isCorrected = ({ content }: ChatMessage) =>
  content.correctionStatus === 'corrected' || content.correctionStatus === 'correct';

async function startAnew({ transcriptId, user, chatMessages, isOpen }: ContinuePromptContext) {
  // An empty chat shows that something is coming.
  chatMessages.setValue([]);
  const gone = await findMessagesAfterTimestamp(transcriptId);
  if (!isOpen()) return;
  // The partner opens the conversation anew.
  const fields = {
    ...emptyTranscriptFields(user.uid),
    messageState: 'loading',
    lastSender: user.uid,
    lastEditedBy: 'clientSide',
  };
  await platformWriteAll([...gone, { ref: getChatDocument(transcriptId), fields }]);
}

function openConversation(context: ContinuePromptContext) {
  if (!context.isGuided) {
    context.chatInputRef.current?.switchRecognizerAndRestartRecognition(true, true);
  }
  context.setTalkingToTutor(false);
  context.setDisablePartnerSwitching(false);
  context.hideHelpers(false);
  context.setConversationSetupDone(true);
}
