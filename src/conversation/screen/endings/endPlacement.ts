import { storeName } from '@/accounts/record/storeName';
import { updateConversationLevelUserAccount } from '@/accounts/record/userAccountWriters';
import { trackActivity } from '@/accounts/tracking/tracking';
import { getChatDocument, updateFirestoreTranscript } from '@/conversation/data/chatRecords';
import { getConversationLevelEstimate } from '@/conversation/script/levelEstimate';
import { runStep } from '@/conversation/script/mockMessage';
import {
  answerForSignup,
  askForConversationLevel,
  askForSignUp,
  introduceTutor,
  remindOfTutor,
} from '@/conversation/script/placementLines';
import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { getImageDownloadUrl } from '@/core/chat/imageDownloadUrl';
import { mixpanelEvents, placementConversationType } from '@/core/config/constants';
import { generatedImagesBucketPaths } from '@/core/config/dataNames';
import { BACKEND_WAIT_MS, DATABASE_WAIT_MS } from '@/core/config/waits';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { UserAccount } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import {
  shouldDisableChatInputAtom,
  talkingToTutorAtom,
  tutorImageUrlAtom,
} from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { sleep, withTimeout } from '@/core/utils/timing';
import type { ChatSession } from '../session/chatSession';
import { reportFinishedChat } from './review';

type Tutor = NonNullable<UserAccount['tutor']>;

type Callbacks = {
  /** Opens the sign-up dialog. */
  goToSignup: () => void;
  /** Nothing is left but to leave. */
  onFinished: () => void;
};

/** The learner has talked long enough to be judged. The results are for those with an account. */
export async function endPlacement(session: ChatSession, callbacks: Callbacks) {
  session.set(talkingToTutorAtom, true);
  const { isAnonymous } = session.getContext().user;
  await (isAnonymous ? onForceSignup : onPlacementFinished)(session, callbacks);
}

async function onForceSignup(session: ChatSession, { goToSignup }: Callbacks) {
  trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.tryWOAccountFinished });
  await askForSignUp({ ...session.getContext(), onSignupClick: goToSignup });
}

export async function goOnAfterSignUp(session: ChatSession, callbacks: Callbacks) {
  if (session.hasOtherLearner()) return;
  await answerForSignup(session.getContext());
  await onPlacementFinished(session, { ...callbacks, fromSignup: true });
}

/** Settles the level with the learner and introduces the tutor. */
async function onPlacementFinished(
  session: ChatSession,
  { onFinished, fromSignup }: Callbacks & { fromSignup?: boolean },
) {
  const estimate = await tryHard(() => getConversationLevelEstimate(session.transcriptId));
  const tutor = findTutor(session);
  const context = session.getContext();
  await askForConversationLevel({
    ...context,
    conversationLevelEstimate: estimate,
    noEstimate: !estimate,
    fromSignup,
    levelOnly: !session.isNewLearner,
    tempUserName: context.user.displayName,
    onUserSettingsDefined(level, name) {
      storeLevel(session, level);
      const finish = () => {
        finishPlacementConvo(session);
        onFinished();
      };
      runStep(tutor.then((found) => presentTutor(session, { tutor: found, name, finish })));
    },
  });
}

const PAUSES = [0, 1000, 3000];

/** Nobody gets stuck at the end of the first conversation: what fails again and again is left out. */
async function tryHard<Result>(run: () => Promise<Result>): Promise<Result | undefined> {
  for (const pause of PAUSES) {
    await sleep(pause);
    try {
      return await run();
    } catch (error) {
      console.warn('A step at the end of the placement has failed:', error);
    }
  }
  return undefined;
}

/**
 * Whoever starts another language has a tutor; everybody else gets one now. If the answer is lost, the
 * account tells who it is.
 */
function findTutor(session: ChatSession): Promise<Tutor | undefined> {
  return tryHard(async () => {
    const { user, userAccount } = session.getContext();
    if (userAccount.tutor) return userAccount.tutor;
    const body = { learnLanguage: userAccount.mainLanguage };
    const request = fetchFromAPI(fullApiRoutes.POST_USER_SET_TUTOR, { user, body });
    const response = await withTimeout(request, BACKEND_WAIT_MS);
    const { tutorDescription } = await response.json();
    if (!tutorDescription) throw new Error('The backend has given no tutor.');
    return tutorDescription;
  });
}

/** The backend judges the conversation once the account has its level, or has failed to take it. */
function storeLevel(session: ChatSession, conversationLevel: LevelId) {
  const { user, userAccount } = session.getContext();
  updateConversationLevelUserAccount({
    user,
    userAccount,
    conversationLevel,
    chatsFinished: 1,
    isFreeModeEnabled: session.get(freeModeAtom),
    cleanUnfinishedConversations: false,
  })
    .catch((error) => console.error('The level, or the next chat for it, failed:', error))
    .finally(() =>
      updateFirestoreTranscript({ messageState: 'doAssessment' }, session.transcriptId),
    );
}

type Introduction = { tutor: Tutor | undefined; name?: string; finish: () => void };

async function presentTutor(session: ChatSession, { tutor, name, finish }: Introduction) {
  const context = session.getContext();
  if (name) {
    storeName(context.user, name).catch((error) =>
      console.error("The learner's name could not be stored:", error),
    );
  }
  const knowsTutor =
    session.placement === placementConversationType.NEWLANG && !session.isNewLearner;
  // Also without a tutor the learner's last line gets an answer, which would else be awaited for ever.
  if (!tutor || knowsTutor) {
    return remindOfTutor({ ...context, finalAction: finish });
  }

  const folder = generatedImagesBucketPaths.tutors;
  const picture = getImageDownloadUrl(tutor.imageName, folder);
  const tutorImageUrl = await withTimeout(picture, DATABASE_WAIT_MS).catch(() => undefined);
  if (tutorImageUrl) session.set(tutorImageUrlAtom, tutorImageUrl);
  session.set(shouldDisableChatInputAtom, true);
  await introduceTutor({
    ...context,
    studentName: name ?? context.user.displayName,
    tutorName: tutor.name,
    tutorImageUrl,
    finalAction: finish,
  });
}

function finishPlacementConvo(session: ChatSession) {
  platformDocUpdate(getChatDocument(session.transcriptId), { completed: true }).catch((error) =>
    console.error('The placement could not be closed:', error),
  );
  reportFinishedChat(session);
}
