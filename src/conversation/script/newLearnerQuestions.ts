import { mxTrack } from '@/accounts/tracking/tracking';
import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { howDidYouHearAboutUsEnum, mixpanelEvents } from '@/core/config/constants';
import type { AuthUser } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import type { ChatMessageAction } from '@/core/records/message';
import { withTimeout } from '@/core/utils/timing';
import { onAnswer, postLearnerLine, postTutorLine, runStep } from './mockMessage';
import type { ScriptContext } from './scriptContext';

export type NewLearnerContext = ScriptContext & {
  /** Ends the script: with the level that was settled and the name, if the learner was asked. */
  onUserSettingsDefined: (conversationLevel: LevelId, displayName?: string) => void;
  /** The name that the chat screen already holds. */
  tempUserName?: string | null;
};

type SettledContext = NewLearnerContext & { conversationLevel: LevelId };

const prefix = 'screens.chat.index.hardcodedResponses.onboarding.';
const sourcePrefix = 'components.AccountCompletionStepper.howDidYouHearAboutUs.';

type Source = (typeof howDidYouHearAboutUsEnum)[keyof typeof howDidYouHearAboutUsEnum];

export async function askForHowDidYouHearAboutUs(context: SettledContext): Promise<void> {
  await postTutorLine(context, context.t(prefix, 'howDidYouHearAboutUs.q'), {
    useRandomDelay: true,
    actions: [
      {
        element: 'generalSelect',
        contentDefinition: 'howDidYouHearAboutUs',
        tPrefix: sourcePrefix,
        action: onAnswer((source) => answerHowDidYouHearAboutUs(context, source as Source)),
      },
    ],
  });
}

async function answerHowDidYouHearAboutUs(context: SettledContext, source: Source) {
  const { t } = context;
  mxTrack({ event: mixpanelEvents.howDidYouHearAboutUs, properties: { source } });
  const howDidYouHearAboutUs = t(sourcePrefix, source);
  await postLearnerLine(context, t(prefix, 'howDidYouHearAboutUs.a', { howDidYouHearAboutUs }));
  if (source === howDidYouHearAboutUsEnum.REFERRAL) return askForReferralCode(context, true);
  await askForNameIfUnknown(context);
}

async function askForReferralCode(context: SettledContext, isFirst: boolean): Promise<void> {
  const { t } = context;
  const skip: ChatMessageAction = {
    element: 'button',
    type: 'primary',
    text: t(prefix, 'referralCode.skip'),
    action: () => runStep(skipReferralCode(context)),
  };
  const enter: ChatMessageAction = {
    element: 'generalInput',
    action: onAnswer((code) => answerReferralCode(context, code)),
  };
  await postTutorLine(context, t(prefix, isFirst ? 'referralCode.q' : 'referralCode.wrong'), {
    useRandomDelay: true,
    actions: isFirst ? [enter] : [enter, skip],
  });
}

async function skipReferralCode(context: SettledContext) {
  await postLearnerLine(context, context.t(prefix, 'referralCode.skip'));
  await askForNameIfUnknown(context);
}

async function answerReferralCode(context: SettledContext, referralCode: string) {
  const { t } = context;
  await postLearnerLine(context, t(prefix, 'referralCode.a', { referralCode }));
  if (!(await validateReferralCode(referralCode, context.user)))
    return askForReferralCode(context, false);
  await postTutorLine(context, t(prefix, 'referralCode.success'));
  await askForNameIfUnknown(context);
}

const REFERRAL_TIMEOUT = 3000;

/** Whether the code belongs to someone. No answer in time counts as no. */
export async function validateReferralCode(code: string, user: AuthUser): Promise<boolean> {
  try {
    const affiliate = await withTimeout(findAffiliate(code, user), REFERRAL_TIMEOUT);
    if (!affiliate) return false;
    mxTrack({ event: mixpanelEvents.affiliateTagged, properties: affiliate });
    return true;
  } catch (error) {
    console.error('The referral code could not be checked:', error);
    return false;
  }
}

/** The backend says when it refuses a code. It need not say whose an accepted one is. */
async function findAffiliate(
  code: string,
  user: AuthUser,
): Promise<{ affiliateId?: string } | undefined> {
  const body = { code };
  const response = await fetchFromAPI(fullApiRoutes.POST_USER_VERIFY_AFFILIATE, { user, body });
  const { status } = await response.json();
  return status === 'invalid' || status === 'error' ? undefined : { affiliateId: status };
}

async function askForNameIfUnknown(context: SettledContext) {
  const { user, tempUserName, conversationLevel } = context;
  if (user.displayName || tempUserName) return context.onUserSettingsDefined(conversationLevel);
  await askForName(context);
}

async function askForName(context: SettledContext) {
  const { t } = context;
  await postTutorLine(context, t(prefix, 'name.q'), {
    useRandomDelay: true,
    actions: [
      {
        element: 'generalInput',
        validate: 'name',
        inputPlaceholder: t(prefix, 'name.edit'),
        action: onAnswer((name) => answerForName(context, name)),
      },
    ],
  });
}

async function answerForName(context: SettledContext, name: string) {
  await postLearnerLine(context, context.t(prefix, 'name.a', { name }));
  context.onUserSettingsDefined(context.conversationLevel, name);
}
