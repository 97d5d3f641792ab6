import { updateLanguageUserAccount } from '@/accounts/record/userAccountWriters';
import { aiInChat } from '@/core/config/dataNames';
import { platformGetDoc } from '@/core/platform/cloud/database';
import type { AccentCode } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import { readChat } from '@/core/records/chat';
import { getRandomSubarray } from '@/core/utils/random';
import { aiNames } from '@/i18n/aiNames';
import { accentToEmoji } from '@/i18n/languages';
import { defaultPronunciationValue } from '@/speech/segmentation';
import { getChatDocument, updateFirestoreTranscript } from '../data/chatRecords';
import { onAnswer, postLearnerLine, postTutorLine, runStep } from './mockMessage';
import type { ScriptContext } from './scriptContext';

type GuidedQuestionContext = ScriptContext & {
  /** True for a free conversation, false for a guided one. */
  setFreeMode: (isFree: boolean) => void;
};

type OnboardingContext = GuidedQuestionContext & {
  /** Whether words show with their pronunciation. */
  setShowPronunciation: (isShown: boolean) => void;
};

const prefix = 'screens.chat.index.hardcodedResponses.onboarding.';

/*
 * The first conversation: the language to learn (and the known one, if they are the same), free or
 * guided, then the partner takes over. `endings/endPlacement.ts` goes on after the last message: the
 * sign-up for those without an account, the level, where the learner heard of Talvora, perhaps a
 * referral code, the name, and the tutor's introduction.
 */

/** The first question to a new learner. */
export const askForLearnLanguage = (context: OnboardingContext): Promise<void> =>
  askForLanguage(context, 'learn');

/** Comes when the learner has chosen to learn the language that they speak. */
export const askForKnownLanguage = (context: OnboardingContext): Promise<void> =>
  askForLanguage(context, 'known');

const accountFields = { learn: 'mainLanguage', known: 'knownLanguage' } as const;

type LanguageQuestion = keyof typeof accountFields;

async function askForLanguage(context: OnboardingContext, type: LanguageQuestion) {
  await postTutorLine(context, context.t(prefix, `${type}Language.q`), {
    actions: [
      {
        element: 'languageSelect',
        selectedLanguage: context.userAccount[accountFields[type]],
        action: onAnswer((language) => answerLanguage(context, type, language)),
      },
    ],
  });
}

async function answerLanguage(
  context: OnboardingContext,
  type: LanguageQuestion,
  language: AccentCode,
) {
  const { t, h } = context;
  const userAccount = { ...context.userAccount, [accountFields[type]]: language };
  const { mainLanguage = language, knownLanguage } = userAccount;
  if (type === 'learn') context.setShowPronunciation(defaultPronunciationValue(language));
  updateUserAndChatLearnLang(context, mainLanguage, knownLanguage).catch((error) =>
    console.error('The chosen languages could not be stored:', error),
  );

  const name = h(`languageNames.${language}`);
  const answer = t(prefix, `${type}Language.a`, { language: name });
  await postLearnerLine(context, `${accentToEmoji[language]} ${answer}`);

  const isSameLanguage = mainLanguage === knownLanguage;
  await (isSameLanguage ? askForKnownLanguage : askForGuided)({ ...context, userAccount });
}

/** Stores the languages in the chat and in the account; a custom partner gets a name that fits. */
async function updateUserAndChatLearnLang(
  context: OnboardingContext,
  learnLanguage: AccentCode,
  knownLanguage: AccentCode,
) {
  const { transcriptId, user, userAccount } = context;
  const chat = readChat(await platformGetDoc(getChatDocument(transcriptId)));
  const conversationHandling = renamePartner(chat, learnLanguage);
  updateFirestoreTranscript(
    { learnLanguage, knownLanguage, conversationHandling, messageState: 'loaded' },
    transcriptId,
  );
  await updateLanguageUserAccount(user, userAccount, knownLanguage, learnLanguage, true);
}

function renamePartner(chat: Chat | undefined, language: AccentCode) {
  const handling = chat?.conversationHandling;
  const names = chat?.aiGender && aiNames[language]?.[chat.aiGender];
  if (!handling?.isCustomConversation || !names) return handling;
  const [name] = getRandomSubarray(names);
  return {
    ...handling,
    description: { ...handling.description, name },
    descriptionEN: { ...handling.descriptionEN, name },
  };
}

/** Free or guided? Also the first question to a learner who starts another language. */
export async function askForGuided(context: GuidedQuestionContext): Promise<void> {
  const { t, h, userAccount } = context;
  const language = h(`languageNames.${userAccount.mainLanguage}`);
  await postTutorLine(context, t(prefix, 'isGuided.q', { language }), {
    actions: [
      {
        element: 'button',
        type: 'secondary',
        text: t(prefix, 'isGuided.aNo'),
        action: () => runStep(handleIsGuided(context, false)),
      },
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'isGuided.aYes'),
        action: () => runStep(handleIsGuided(context, true)),
      },
    ],
  });
}

async function handleIsGuided(context: GuidedQuestionContext, isFree: boolean) {
  const { t, transcriptId } = context;
  const answer = postLearnerLine(context, t(prefix, isFree ? 'isGuided.aYes' : 'isGuided.aNo'));
  context.setFreeMode(isFree);
  updateFirestoreTranscript(
    { isLastUserMessagePredefined: !isFree, messageState: 'loaded' },
    transcriptId,
  );
  await Promise.all([answer, introduceConversation(context)]);
}

async function introduceConversation(context: ScriptContext) {
  const { t } = context;
  await postTutorLine(context, t(prefix, 'introduceConversation.q'), {
    useRandomDelay: true,
    actions: [
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'introduceConversation.a'),
        action: () => runStep(startConversation(context)),
      },
    ],
  });
}

/** The learner's last word to the tutor; the partner opens the conversation. */
async function startConversation(context: ScriptContext) {
  await postLearnerLine(context, context.t(prefix, 'introduceConversation.a'), {
    transcriptState: 'loading',
    overrideReceiver: aiInChat.AI_CONVERSATIONPARTNER,
  });
  context.hideHelpers(false);
  context.setTalkingToTutor(false);
}
