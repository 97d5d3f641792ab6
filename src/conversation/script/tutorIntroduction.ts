import { aiInChat, KEYS_STRING } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';
import { set } from '@/core/storage/keyValueStore';
import { postLearnerLine, postTutorLine, runStep } from './mockMessage';
import type { ScriptContext } from './scriptContext';

const prefix = 'screens.chat.index.hardcodedResponses.tutorIntroduction.';
const INTRO_LENGTH = 5;

/**
 * How a chat begins, given newest first: 2 when the tutor alone speaks, 1 when the learner talks
 * with nobody but the tutor, else 0.
 */
export function isTutorIntro(messages: Pick<ChatMessage, 'from' | 'to'>[]): 0 | 1 | 2 {
  const oldest = messages.slice(-INTRO_LENGTH);
  if (oldest.length === 0) return 0;
  if (oldest.every(({ from }) => from === aiInChat.AI_TUTOR)) return 2;
  return oldest.every(({ from, to }) => [from, to].includes(aiInChat.AI_TUTOR)) ? 1 : 0;
}

/** The learner knows now how to reach the tutor, with or without having tried it. */
export async function userAcknowledgedTutor(context: ScriptContext, hasTried = false) {
  set(KEYS_STRING.INTRODUCED_TUTOR, true);
  const answer = context.t(prefix, hasTried ? 'user.triedIt' : 'user.didNotTryIt');
  await postLearnerLine(context, answer, { onlyUpdateLocalState: true });
}

/** Praises a learner who has turned to the tutor while it was still explaining how. */
export async function tutorWasEnabledDuringIntroReaction(context: ScriptContext) {
  await postTutorLine(context, context.t(prefix, 'tutor.triedIt'), {
    onlyUpdateLocalState: true,
    actions: [
      {
        element: 'button',
        type: 'primary',
        text: '👍',
        action: () => runStep(userAcknowledgedTutor(context, true)),
      },
    ],
  });
}
