import { mxTrack } from '@/accounts/tracking/tracking';
import { mixpanelEvents } from '@/core/config/constants';
import { internalCefrToText } from '@/core/config/dataNames';
import type { LevelId } from '@/core/records/levels';
import { sleep } from '@/core/utils/timing';
import { onAnswer, postLearnerLine, postTutorLine, runStep } from './mockMessage';
import { askForHowDidYouHearAboutUs, type NewLearnerContext } from './newLearnerQuestions';
import type { ScriptContext } from './scriptContext';

const prefix = 'screens.chat.index.hardcodedResponses.onboarding.';

const learntLanguage = ({ h, userAccount }: ScriptContext) =>
  h(`languageNames.${userAccount.mainLanguage}`);

/** Asks a learner without an account to sign up before hearing the results. */
export async function askForSignUp(
  context: ScriptContext & { onSignupClick: () => void },
): Promise<void> {
  const { t, onSignupClick } = context;
  const learnLanguage = learntLanguage(context);
  await postTutorLine(context, t(prefix, 'signup.q', { learnLanguage }), {
    useRandomDelay: true,
    transcriptState: 'correctButDontRespond',
    actions: [
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'signup.signup'),
        action: () => onSignupClick(),
      },
    ],
  });
}

/** What the learner says after the sign-up. */
export const answerForSignup = (context: ScriptContext): Promise<void> =>
  postLearnerLine(context, context.t(prefix, 'signup.a'));

type LevelQuestionContext = NewLearnerContext & {
  /** The level under discussion. */
  conversationLevelEstimate?: LevelId;
  /** The estimate that the learner has rejected. */
  initialEstimation?: LevelId;
  /** Without an estimate the learner chooses from all levels. */
  noEstimate?: boolean;
  /** The estimate comes after the time that typing it would take. */
  delay?: boolean;
  /** The learner has just signed up, and was praised before that. */
  fromSignup?: boolean;
  /** The learner isn't new and is asked nothing more. */
  levelOnly?: boolean;
};

/** The first question about the learner's settings; `onUserSettingsDefined` gets the outcome. */
export async function askForConversationLevel(context: LevelQuestionContext): Promise<void> {
  const { conversationLevelEstimate: estimate, noEstimate } = context;
  if (estimate) await askToConfirmLevel(context, estimate);
  else if (noEstimate) await askToChooseLevel(context);
}

async function askToConfirmLevel(context: LevelQuestionContext, estimate: LevelId) {
  const { t } = context;
  const question = t(prefix, context.fromSignup ? 'level.q' : 'level.qNoSignup', {
    learnLanguage: learntLanguage(context),
    level: t('levels.', `${estimate}.title`),
    cefr: internalCefrToText[estimate],
  });
  await postTutorLine(context, question, {
    useRandomDelay: context.delay,
    transcriptState: 'correctButDontRespond',
    actions: [
      {
        element: 'button',
        type: 'secondary',
        text: t(prefix, 'level.aNoShort'),
        action: () => runStep(answerForLevel(context, 'No', estimate)),
      },
      {
        element: 'button',
        type: 'primary',
        text: t(prefix, 'level.aYes'),
        action: () => runStep(answerForLevel(context, 'Yes', estimate)),
      },
    ],
  });
}

async function askToChooseLevel(context: LevelQuestionContext) {
  await postTutorLine(context, context.t(prefix, 'level.qNoEstimate'), {
    actions: [
      {
        element: 'generalSelect',
        contentDefinition: 'conversationLevel',
        tPrefix: 'components.AccountCompletionStepper.conversationLevels.',
        action: onAnswer((level) => answerForLevel(context, 'ManualEstimate', level as LevelId)),
      },
    ],
  });
}

type LevelAnswer = 'Yes' | 'No' | 'ManualEstimate';

async function answerForLevel(context: LevelQuestionContext, type: LevelAnswer, level: LevelId) {
  const { t } = context;
  await postLearnerLine(
    context,
    t(prefix, `level.a${type}`, { level: t('levels.', `${level}.title`) }),
  );
  if (type === 'No') {
    return askForConversationLevel({
      ...context,
      conversationLevelEstimate: undefined,
      initialEstimation: level,
      noEstimate: true,
      delay: true,
    });
  }

  mxTrack({
    event: mixpanelEvents.placementLevelEstimation,
    properties: {
      acceptedGivenLevel: type === 'Yes',
      estimatedLevel: type === 'Yes' ? level : context.initialEstimation,
      chosenLevel: level,
      learnLanguage: context.userAccount.mainLanguage,
    },
  });
  if (context.levelOnly) return context.onUserSettingsDefined(level);
  await askForHowDidYouHearAboutUs({ ...context, conversationLevel: level });
}

/** `finalAction` closes the placement chat. */
type ClosingContext = ScriptContext & { finalAction: () => void };

const LAST_PAUSE = 500;

/** The tutor's first words in its own name, to a learner who hasn't met it. */
export async function introduceTutor(
  context: ClosingContext & {
    studentName?: string | null;
    tutorName: string;
    tutorImageUrl?: string;
  },
): Promise<void> {
  const { t, studentName, tutorName, tutorImageUrl } = context;
  const greeting = t(prefix, 'tutorIntro.q1', { studentName: studentName ?? '', tutorName });
  const useRandomDelay = true;
  // Without a name, its blank goes too.
  const text = studentName ? greeting : greeting.replace(/ (?=[ ,])/, '');
  await postTutorLine(context, text, { useRandomDelay });
  await postTutorLine(context, t(prefix, 'tutorIntro.q2'), {
    useRandomDelay,
    imagePath: tutorImageUrl,
  });
  await postTutorLine(context, t(prefix, 'tutorIntro.q3'), { useRandomDelay });
  await close(context);
}

/** The tutor's last words to a learner who knows it. */
export async function remindOfTutor(context: ClosingContext): Promise<void> {
  const text = context.t(prefix, 'tutorIntro.reminder');
  await postTutorLine(context, text, { useRandomDelay: true });
  await close(context);
}

async function close({ finalAction }: ClosingContext) {
  await sleep(LAST_PAUSE);
  finalAction();
}
