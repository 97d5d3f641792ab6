import type { ChatTask } from '@/core/records/chat.ts';
import type { LevelId } from '@/core/records/levels.ts';
import { wordsOf } from '../translation/words.ts';
import { isQuestion } from './texts/signalWords.ts';
import { type TutorTexts, tutorTexts } from './texts/tutorTexts.ts';

const wordCounts: Record<LevelId, number> = { A1: 5, A2: 5, A3: 7, B1: 8, B2: 10, B3: 12 };

interface TaskRule {
  text: keyof TutorTexts;
  isFulfilled(message: string, accent: string, level: LevelId): boolean;
}

/** Every scene has these: they can be told from the message alone. */
const rules: TaskRule[] = [
  { text: 'answerTask', isFulfilled: () => true },
  { text: 'questionTask', isFulfilled: isQuestion },
  {
    text: 'sentenceTask',
    isFulfilled: (message, accent, level) => wordsOf(message, accent).length >= wordCounts[level],
  },
];

export function createTasks(knownLanguage: string, level: LevelId = 'A1'): ChatTask[] {
  const texts = tutorTexts[knownLanguage] ?? tutorTexts.enUS;
  return rules.map(({ text }) => {
    const taskText = texts?.[text].replace('{{count}}', String(wordCounts[level])) ?? '';
    return { taskText, achieved: false };
  });
}

/** Places of the rules: a question, a long sentence, any answer. */
const rarestFirst = [1, 2, 0];

/** The open task that the message fulfils, if any; of several the one that is fulfilled most rarely. */
export const findFulfilledTask = (
  tasks: readonly ChatTask[],
  { message, accent, level }: { message: string; accent: string; level: LevelId },
): number | undefined =>
  rarestFirst.find(
    (place) =>
      tasks[place]?.achieved === false && rules[place]?.isFulfilled(message, accent, level),
  );
