import { askLanguageModel } from '@/core/backend/languageModel';
import {
  llmTask,
  WORD_PROFICIENCY_LEVELS,
  WORD_USAGE_LEVEL,
  type WordUsageLevel,
} from '@/core/config/constants';
import type { Condition } from '@/core/platform/cloud/database';
import type { AccentCode, UserAccount } from '@/core/records/account';
import { getConversationLevel } from '@/core/utils/account';
import { getRandomSubarray, splitIntoGroups } from '@/core/utils/random';
import {
  getListConditions,
  getVocabularyPath,
  queryVocabulary,
  toWords,
} from '@/learning/progress/words';
import type { GeneratedExercise, WordCandidate } from './practiceQueue';

/** More words than that are not looked at. */
const MOST_WORDS = 1000;

export type Learner = UserAccount & { mainLanguage: AccentCode };

/** Unlike in the lists, the lower bound belongs to a band: a word at 1 needs no practice. */
function getPracticeConditions(list: WordUsageLevel): Condition[] {
  if (list === WORD_USAGE_LEVEL.FAVORITE) return getListConditions(list);
  const { start, end } = WORD_PROFICIENCY_LEVELS[list];
  return [
    ['proficiency', '>=', start],
    ['proficiency', '<', end],
  ];
}

/** Draws words of a list at random. */
export async function generateCandidateWordsFromProgress(
  { userId, mainLanguage }: Learner,
  list: WordUsageLevel,
  count = 10,
): Promise<WordCandidate[]> {
  const found = await queryVocabulary(getVocabularyPath(userId, mainLanguage), {
    whereConstraints: getPracticeConditions(list),
    orderByConstraints: list === WORD_USAGE_LEVEL.FAVORITE ? [['proficiency', 'desc']] : null,
    limitConstraints: [MOST_WORDS],
  });
  const words = toWords(found.docs);
  return getRandomSubarray(words, Math.min(count, words.length)).map(({ text, tag }) => ({
    textLearn: text,
    tag,
  }));
}

/** Small portions first, so that the learner can soon begin: ten words make 1, 1, 3 and 5. */
export function splitIntoChunks(words: WordCandidate[]): WordCandidate[][] {
  const sizes = [1, 1, ...splitIntoGroups(Math.max(words.length - 2, 0), 0.33)];
  const left = [...words];
  return sizes.map((size) => left.splice(0, size)).filter((chunk) => chunk.length > 0);
}

/** Has a sentence with a gap written for each word; some or all may be missing. */
export async function generateExercise(
  learner: Learner,
  words: WordCandidate[],
): Promise<GeneratedExercise[]> {
  try {
    const answer = await askLanguageModel(llmTask.generateFillInTheBlanks, {
      learnLanguage: learner.mainLanguage,
      knownLanguage: learner.knownLanguage,
      level: getConversationLevel(learner),
      wordToFill: words.map(({ textLearn }) => textLearn),
    });
    return Array.isArray(answer) ? answer.filter(isExercise) : [];
  } catch (error) {
    console.error('There are no exercises for some words:', error);
    return [];
  }
}

/** A model doesn't always keep to the form that it is asked for. */
function isExercise(value: Partial<GeneratedExercise> | null): value is GeneratedExercise {
  return (
    typeof value?.sentence === 'string' &&
    typeof value.answer === 'string' &&
    Array.isArray(value.incorrectOptions) &&
    value.incorrectOptions.every((option) => typeof option === 'string')
  );
}
