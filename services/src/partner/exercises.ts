import type { ExerciseData } from '@/core/records/message.ts';
import { shuffleArray } from '@/core/utils/random.ts';
import { segmentsOf, wordsOf } from '../translation/words.ts';
import { partnerLines } from './lines.ts';

const isCapital = (word: string) => /^\p{Lu}/u.test(word);

/**
 * Words of the prepared replies that don't occur in the sentence, drawn at random. They begin like
 * `model`, with a capital letter or a small one, which would tell right from wrong otherwise.
 */
function otherWords(sentence: string, accent: string, count: number, model = ''): string[] {
  const lower = (text: string) => text.toLowerCase();
  const own = new Set(wordsOf(sentence, accent).map(lower));
  const replies = partnerLines[accent]?.learnerReplies ?? [];
  const words = new Set(replies.flatMap(({ text }) => wordsOf(text, accent)));
  const others = [...words].filter(
    (word) => !own.has(lower(word)) && isCapital(word) === isCapital(model),
  );
  return shuffleArray(others).slice(0, count);
}

/** The words in order, marks and all: joined without blanks they are the sentence without blanks. */
function piecesOf(sentence: string, accent: string): string[] {
  if (partnerLines[accent]?.writing.hasSpaces) return sentence.split(/\s+/);
  const pieces: string[] = [];
  for (const { segment, isWordLike } of segmentsOf(sentence, accent)) {
    if (isWordLike || pieces.length === 0) pieces.push(segment);
    else pieces[pieces.length - 1] += segment;
  }
  return pieces;
}

type Cloze = { sentence: string; answer: string; incorrectOptions: string[] };

/** The sentence with a gap for the word, if the word stands in it. */
export function createCloze(sentence: string, word: string, accent: string): Cloze | undefined {
  const segments = segmentsOf(sentence, accent);
  const gap = segments.find(
    ({ segment, isWordLike }) => isWordLike && segment.toLowerCase() === word.toLowerCase(),
  );
  if (!gap) return undefined;
  const end = gap.index + gap.segment.length;
  return {
    sentence: `${sentence.slice(0, gap.index)}_${sentence.slice(end)}`,
    answer: gap.segment,
    incorrectOptions: otherWords(sentence, accent, 3, gap.segment),
  };
}

/** An exercise with the sentence; the kinds take turns. */
export function createExercise(sentence: string, accent: string, turn: number): ExerciseData {
  const [longest = ''] = wordsOf(sentence, accent).sort((a, b) => b.length - a.length);
  const cloze = createCloze(sentence, longest, accent);
  const kinds: ExerciseData[] = [
    {
      type: 'shuffle',
      data: {
        answerSentenceWords: piecesOf(sentence, accent),
        extraWords: otherWords(sentence, accent, 2, wordsOf(sentence, accent).at(-1)),
      },
    },
    { type: 'pronounce' },
    ...(cloze ? [{ type: 'cloze', data: cloze } as const] : []),
  ];
  return kinds[turn % kinds.length] ?? { type: 'pronounce' };
}
