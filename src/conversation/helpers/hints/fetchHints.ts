import { translateText } from '@/core/backend/dataOperations';
import { askLanguageModel } from '@/core/backend/languageModel';
import { llmTask } from '@/core/config/constants';
import type { AccentCode, UserAccount } from '@/core/records/account';
import type { Chat, ChatDescription } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';
import { getConversationLevel } from '@/core/utils/account';
import { levenshtein } from '@/core/utils/text';

/** Something that the learner could say next. */
export type ReplyHint = { textLearn: string; textKnown?: string };

/** What hints are made from, beside the newest message. */
export type HintScene = {
  gender?: Chat['aiGender'];
  learnLanguage: AccentCode;
  knownLanguage: AccentCode;
  conversationDescription?: ChatDescription;
};

type Answer = ReplyHint & { finishReason?: string };

/** Replies to the message, each with its meaning where that can be had, and no two alike. */
export async function fetchHints(
  { gender, conversationDescription, learnLanguage, knownLanguage }: HintScene,
  latestAIMessage: ChatMessage | undefined,
  account: UserAccount | null,
): Promise<ReplyHint[]> {
  const answers = await askLanguageModel(llmTask.generateHint, {
    ...{ gender, latestAIMessage, conversationDescription, learnLanguage, knownLanguage },
    conversationLevel: getConversationLevel(account ?? {}),
  });
  if (!Array.isArray(answers)) throw new Error('The answer is no list of hints.');
  const hints = answers.filter((answer) => answer?.textLearn).map(toHint);
  return dropNearDuplicates(await Promise.all(hints.map((hint) => withMeaning(hint, account))));
}

function toHint({ textLearn, textKnown, finishReason }: Answer): ReplyHint {
  const end = finishReason === 'maxTokens' ? '...' : '';
  return { textLearn: textLearn + end, textKnown: textKnown ? textKnown + end : undefined };
}

async function withMeaning(hint: ReplyHint, account: UserAccount | null): Promise<ReplyHint> {
  if (hint.textKnown) return hint;
  const { mainLanguage, knownLanguage = '' } = account ?? {};
  try {
    return { ...hint, textKnown: await translateText(hint.textLearn, mainLanguage, knownLanguage) };
  } catch (error) {
    console.warn('A hint stays without its meaning:', error);
    return hint;
  }
}

/** Of its own length, a hint must differ by this much from each one before it. */
const LEAST_DIFFERENCE = 0.25;

function dropNearDuplicates(hints: ReplyHint[]): ReplyHint[] {
  const textOf = (hint: ReplyHint) => hint.textKnown || hint.textLearn;
  const kept: ReplyHint[] = [];
  for (const hint of hints) {
    const text = textOf(hint);
    const isNear = (other: ReplyHint) =>
      levenshtein(text, textOf(other)) / text.length < LEAST_DIFFERENCE;
    if (!kept.some(isNear)) kept.push(hint);
  }
  return kept;
}
