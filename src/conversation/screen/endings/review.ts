import { updateLastConversationFinishedUserAccount } from '@/accounts/record/userAccountWriters';
import { mxTrack, trackActivity } from '@/accounts/tracking/tracking';
import {
  filterMsgsUserToPartner,
  updateFirestoreTranscript,
} from '@/conversation/data/chatRecords';
import {
  getIdOfLineAfter,
  postLearnerLine,
  postTutorLine,
  runStep,
} from '@/conversation/script/mockMessage';
import { canAskForAppReview } from '@/core/chat/appUpdate';
import { mixpanelEvents } from '@/core/config/constants';
import { askForReview } from '@/core/platform/device/appReview';
import type { ChatMessageAction } from '@/core/records/message';
import { disablePartnerSwitchingAtom, talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { removeTutorMessages } from '@/core/utils/text';
import { delayPromise } from '@/core/utils/timing';
import { tutorEnabledLanguages } from '@/i18n/languages';
import { randomLocalesText } from '@/i18n/text';
import { updateVocabularyProgress } from '@/learning/vocabulary';
import { stopAllTTS } from '@/speech/playback';
import type { ChatSession } from '../session/chatSession';

const prefix = 'screens.chat.index.';
const NUMBER_OF_GOODBYES = 4;

/** The learner's last turn, which the review looks back from. */
export const getReviewedTurn = ({ chatMessages, uid, transcriptId }: ChatSession): string =>
  filterMsgsUserToPartner(chatMessages.value, uid ?? '')[0]?.id ?? transcriptId;

/**
 * The learner wants to look back: the backend gives its feedback, message by message. What a broken line
 * has left out of it is done when this runs again.
 */
export async function finishConversation(session: ChatSession) {
  const context = session.getContext();
  stopAllTTS();
  session.set(disablePartnerSwitchingAtom, true);
  session.set(talkingToTutorAtom, true);

  const id = getIdOfLineAfter(getReviewedTurn(session), context.user.uid);
  if (!session.hasMessage(id)) {
    mxTrack({ event: mixpanelEvents.chatFinished });
    reportFinishedChat(session);
    const goodbye = randomLocalesText(prefix, 'hardcodedResponses.finish1User', NUMBER_OF_GOODBYES);
    await postLearnerLine(context, context.t('', goodbye), { id, skipUpdatingTranscript: true });
    // A message that was being mended has taken the wish back.
    if (!session.hasMessage(id)) return;
  }
  updateFirestoreTranscript({ messageState: 'giveFeedback' }, session.transcriptId);
}

/** Adds the words of the chat to the learner's vocabulary, and the day to the account. */
export function reportFinishedChat(session: ChatSession) {
  const { user, userAccount, chatMessages } = session.getContext();
  const said = removeTutorMessages(chatMessages.valueRef.current);
  const starred = session.favouriteWords.current;
  if (userAccount.mainLanguage) {
    updateVocabularyProgress(userAccount.mainLanguage, said, starred, user).catch((error) =>
      console.error('The words of the conversation were not counted:', error),
    );
  }
  updateLastConversationFinishedUserAccount(user).catch((error) =>
    console.error('The end of the conversation was not recorded:', error),
  );
}

type Goodbye = { id: string; onQuestion: () => void; onFinish: () => void };

/** After the last feedback the tutor says goodbye, or takes questions. */
export async function onLastShitsandwhichReceived(
  session: ChatSession,
  { id, onQuestion, onFinish }: Goodbye,
) {
  const context = session.getContext();
  const { t, userAccount } = context;
  const hasTutor = tutorEnabledLanguages.includes(userAccount.mainLanguage ?? '');
  const isSaid = session.hasMessage(id);
  const lastRead = session.chatMessages.valueRef.current[0]?.content.textKnown;
  if (lastRead && !isSaid) await delayPromise(lastRead);

  const question: ChatMessageAction = {
    element: 'button',
    type: 'secondary',
    text: t(prefix, 'questionButton'),
    iconName: 'question-mark-circle-outline',
    action() {
      onQuestion();
      runStep(askQuestion(session));
    },
  };
  const finish: ChatMessageAction = {
    element: 'button',
    type: 'primary',
    text: t(prefix, 'leaveButton'),
    iconName: 'home-outline',
    action: () => onFinish(),
  };
  await postTutorLine(
    context,
    t(prefix, `hardcodedResponses.finish6Tutor.${hasTutor ? 0 : 'noTutor'}`),
    {
      id,
      useRandomDelay: !isSaid,
      randomDelayAddition: -1500,
      skipUpdatingTranscript: true,
      // Meanwhile the learner may have left, or taken the conversation back by mending a message.
      isStillWanted: () =>
        session.isOpen() &&
        session.chatMessages.value.some(({ content }) => content.finalShitSandwhich),
      actions: hasTutor ? [question, finish] : [finish],
    },
  );
  if (session.isOpen() && userAccount.skillMetadata) await showAppReviewPopup();
}

async function showAppReviewPopup() {
  if (canAskForAppReview()) await askForReview();
}

async function askQuestion(session: ChatSession) {
  const context = session.getContext();
  trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.continueAfterShitSandwhich });
  await postLearnerLine(context, context.t(prefix, 'hardcodedResponses.finish61User'), {
    transcriptState: 'loading',
  });
}
