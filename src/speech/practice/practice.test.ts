import { splitExerciseGenerationIntoChunks } from './exercises';
import { fillGaps, getGapTexts } from './gaps';
import {
  addExercises,
  answerRight,
  answerWrong,
  emptyQueue,
  type GeneratedExercise,
  getCurrentCard,
  isFinished,
  type PracticeQueue,
  type WordCandidate,
} from './practiceQueue';

jest.mock('@/core/backend/backend', () => ({ db: {} }));

const word = (textLearn: string): WordCandidate => ({ textLearn, tag: `tag of ${textLearn}` });

const exercise = (answer: string, fields: Partial<GeneratedExercise> = {}): GeneratedExercise => ({
  sentence: `${answer}: _.`,
  answer,
  incorrectOptions: ['x', 'y', 'z'],
  sentenceTranslationComplete: '',
  ...fields,
});

const answers = ({ cards }: PracticeQueue) => cards.map((card) => card.answer).join(' ');

test.each([
  ['I _ home.', 'go', ['go'], 'I go home.'],
  ['I live _ city.', 'in the', ['in the'], 'I live in the city.'],
  ['I live _ _ city.', 'in the', ['in', 'the'], 'I live in the city.'],
  ['I live _ _ city.', 'in', ['in'], 'I live in  city.'],
  [' _ is here.', 'he', ['He'], ' He is here.'],
])('"%s" with "%s"', (sentence, text, shown, spoken) => {
  expect(getGapTexts(sentence, text)).toEqual(shown);
  expect(fillGaps(sentence, text)).toBe(spoken);
});

test.each([
  [0, []],
  [1, [1]],
  [3, [1, 1, 1]],
  [7, [1, 1, 2, 3]],
  [10, [1, 1, 3, 5]],
])('%i words are asked for in portions', (count, sizes) => {
  const words = Array.from({ length: count }, (_, place) => word(String(place)));
  const chunks = splitExerciseGenerationIntoChunks(words);
  expect(chunks.map((chunk) => chunk.length)).toEqual(sizes);
  expect(chunks.flat()).toEqual(words);
});

test('each exercise finds its word, and what is missing is waited for no longer', () => {
  const words = ['go', 'see', 'eat', 'run'].map(word);
  const useless = [
    exercise('see', { sentence: 'no gap' }),
    exercise('see', { sentence: '_ and _' }),
    exercise('eat', { incorrectOptions: ['eat'] }),
  ];
  const queue = addExercises({ cards: [], awaited: 5 }, words, [...useless, exercise('Run')]);
  expect(queue.awaited).toBe(1);
  expect(queue.cards.map((card) => card.word.tag)).toEqual(['tag of run']);

  const inflected = addExercises(emptyQueue, words.slice(0, 2), [
    exercise('went'),
    exercise('see'),
  ]);
  expect(inflected.cards.map((card) => card.word.textLearn)).toEqual(['go', 'see']);
  const unknown = addExercises(emptyQueue, words, [exercise('ate')]);
  expect(unknown.cards[0]?.word).toEqual({ textLearn: 'ate', tag: '' });
});

test('late exercises leave the one on the screen alone; mistakes come again at the end', () => {
  const add = (queue: PracticeQueue, ...names: string[]) =>
    addExercises(
      queue,
      names.map(word),
      names.map((name) => exercise(name)),
    );
  let queue = add({ cards: [], awaited: 4 }, 'a', 'b');
  queue = answerWrong(queue);
  expect(answers(queue)).toBe('b a');
  queue = add(queue, 'c');
  expect(getCurrentCard(queue)?.answer).toBe('b');
  expect(answers(queue)).toBe('b c a');
  queue = answerRight(answerRight(answerRight(queue)));
  expect(isFinished(queue)).toBe(false);
  queue = add(queue, 'd');
  expect(getCurrentCard(queue)?.answer).toBe('d');
  queue = answerRight(queue);
  expect(isFinished(queue)).toBe(true);
  expect(queue.cards.map((card) => card.tryNumber)).toEqual([0, 0, 1, 0]);
});
