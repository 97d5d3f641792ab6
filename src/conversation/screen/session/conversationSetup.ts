import { trackActivity } from '@/accounts/tracking/tracking';
import { emptyTranscriptFields, updateFirestoreTranscript } from '@/conversation/data/chatRecords';
import {
  deleteAllMessages,
  getMessagesFromConversation,
  toChatMessages,
} from '@/conversation/data/messageStore';
import { announceRewind } from '@/conversation/data/rewinds';
import { getCorrectedIds, handleContinueConversation } from '@/conversation/script/continuePrompt';
import { runStep } from '@/conversation/script/mockMessage';
import { askForGuided, askForLearnLanguage } from '@/conversation/script/onboarding';
import { mixpanelEvents, placementConversationType } from '@/core/config/constants';
import type { ChatMessage } from '@/core/records/message';
import {
  chatInputRefAtom,
  disablePartnerSwitchingAtom,
  hideHelpersAtom,
  rewardedMessagesAtom,
  sentBeforeAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { freeModeAtom, showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { removeTutorMessages } from '@/core/utils/text';
import { finishConversation, getReviewedTurn } from '../endings/review';
import type { ChatSession } from './chatSession';
import { forgetVisit, type Visit } from './visit';

/**
 * Begins the conversation, or asks whether to go on with it. Fails when its messages can't be read.
 * From `onReady` on the screen may listen to them.
 */
export async function conversationSetup(session: ChatSession, onReady: () => void) {
  if (!session.isPlacement) return checkNewOrContinueConvo(session, onReady);
  await resetPlacement(session);
  onReady();
  startPlacement(session);
}

async function checkNewOrContinueConvo(session: ChatSession, onReady: () => void) {
  if (session.resumed) return resume(session, session.resumed).then(onReady);
  forgetVisit(session.transcriptId);
  const messages = await readEnough(session.transcriptId);
  if (!hasBegun(messages)) {
    session.isUnused.current = true;
    session.chatMessages.setValue(messages);
    session.set(hideHelpersAtom, false);
    return onReady();
  }
  await handleContinueConversation({
    ...session.getContext(),
    isOpen: session.isOpen,
    isGuided: !session.get(freeModeAtom),
    chatInputRef: session.get(chatInputRefAtom),
    nSentMsgsOnContinueRef: {
      get current() {
        return session.get(sentBeforeAtom);
      },
      set current(count) {
        session.set(sentBeforeAtom, count);
      },
    },
    setRewardedMessages: (ids) => session.set(rewardedMessagesAtom, ids),
    setConversationSetupDone: onReady,
  });
}

/** After a reload nothing is asked and nothing cleared away: the learner has never left. */
async function resume(session: ChatSession, visit: Visit) {
  const { sentBefore, hasReviewed, reviewedTurn } = visit;
  const { snapshot } = await getMessagesFromConversation(session.transcriptId);
  const messages = toChatMessages(snapshot.docs);
  session.isUnused.current = !hasBegun(messages);
  session.set(sentBeforeAtom, sentBefore);
  session.set(rewardedMessagesAtom, getCorrectedIds(messages));
  session.set(talkingToTutorAtom, hasReviewed);
  session.set(disablePartnerSwitchingAtom, hasReviewed);
  session.set(hideHelpersAtom, false);
  session.chatMessages.setValue(messages);
  if (!hasReviewed || messages.some(({ content }) => content.finalShitSandwhich)) return;
  // The wish for a review may have gone with the page, or the half of it. If not, another device has
  // cleared the review away.
  if (reviewedTurn === getReviewedTurn(session)) runStep(finishConversation(session));
  else announceRewind(session);
}

const hasBegun = (messages: ChatMessage[]) => removeTutorMessages(messages).length > 1;

const FIRST_LOOK = 10;

/** All messages of a chat that has yet to begin. Of any other, the newest mostly tell that it has. */
async function readEnough(chatId: string): Promise<ChatMessage[]> {
  const { snapshot } = await getMessagesFromConversation(chatId, FIRST_LOOK);
  const newest = toChatMessages(snapshot.docs);
  if (snapshot.size < FIRST_LOOK || hasBegun(newest)) return newest;
  return toChatMessages((await getMessagesFromConversation(chatId)).snapshot.docs);
}

/** A placement chat always starts from nothing, since its script can't be taken up again. */
async function resetPlacement(session: ChatSession) {
  const { transcriptId } = session;
  session.set(disablePartnerSwitchingAtom, true);
  session.chatMessages.setValue([]);
  await deleteAllMessages(transcriptId);
  updateFirestoreTranscript(emptyTranscriptFields(session.getContext().user.uid), transcriptId);
}

function startPlacement(session: ChatSession) {
  const context = {
    ...session.getContext(),
    setFreeMode: (isFree: boolean) => session.set(freeModeAtom, isFree),
  };
  if (session.placement !== placementConversationType.SIGNUP) {
    trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.placementStarted });
  }
  if (!session.isNewLearner) return runStep(askForGuided(context));
  const setShowPronunciation = (isShown: boolean) => session.set(showPronunciationAtom, isShown);
  runStep(askForLearnLanguage({ ...context, setShowPronunciation }));
}
