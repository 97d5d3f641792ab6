import { askLanguageModel } from '@/core/backend/languageModel';
import { generateExercise, splitIntoChunks } from './exercises';
import { fillGap, getGapTexts } from './gaps';
import {
  answerRight,
  answerWrong,
  createQueue,
  type GeneratedExercise,
  getCards,
  getCurrentCard,
  getProgress,
  type PracticeQueue,
  placeCards,
  toCards,
  type WordCandidate,
} from './practiceQueue';

jest.mock('@/core/backend/backend', () => ({ db: {} }));
jest.mock('@/core/backend/languageModel');

const word = (textLearn: string): WordCandidate => ({ textLearn, tag: `tag of ${textLearn}` });

const exercise = (answer: string, fields: Partial<GeneratedExercise> = {}): GeneratedExercise => ({
  sentence: `${answer}: _.`,
  answer,
  incorrectOptions: ['x', 'y', 'z'],
  sentenceTranslationComplete: '',
  ...fields,
});

const answers = (queue: PracticeQueue) =>
  queue.map((entry) => (entry.type === 'exercise' ? entry.answer : '_')).join(' ');

test.each([
  ['I _ home.', 'go', ['go'], 'I go home.'],
  ['I live _ city.', 'in the', ['in the'], 'I live in the city.'],
  ['I live _ _ city.', 'in the', ['in', 'the'], 'I live in the _ city.'],
  ['It costs _.', '$&', ['$&'], 'It costs $&.'],
  [' _ is here.', 'he', ['He'], ' he is here.'],
])('"%s" with "%s"', (sentence, text, shown, spoken) => {
  expect(getGapTexts(sentence, text)).toEqual(shown);
  expect(fillGap(sentence, text)).toBe(spoken);
});

test.each([
  [0, []],
  [1, [1]],
  [3, [1, 1, 1]],
  [7, [1, 1, 2, 3]],
  [10, [1, 1, 3, 5]],
])('%i words are asked for in portions', (count, sizes) => {
  const words = Array.from({ length: count }, (_, place) => word(String(place)));
  const chunks = splitIntoChunks(words);
  expect(chunks.map((chunk) => chunk.length)).toEqual(sizes);
  expect(chunks.flat()).toEqual(words);
});

test('of what the model writes, only whole exercises are taken', async () => {
  const odd = [null, { sentence: '_' }, exercise('4', { incorrectOptions: [5, 6] as never })];
  jest.mocked(askLanguageModel).mockResolvedValue([...odd, exercise('go')]);
  expect(await generateExercise({} as never, [word('go')])).toEqual([exercise('go')]);
});

test('useless exercises are left out, and the others get the part of speech of their word', () => {
  const words = ['go', 'see', 'eat', 'run'].map(word);
  const tags = (...given: Parameters<typeof toCards>) =>
    toCards(...given).map((card) => card.posTag);
  const useless = [
    exercise('see', { sentence: 'no gap' }),
    exercise('see', { sentence: '_ and _' }),
    exercise('eat', { incorrectOptions: ['eat'] }),
  ];
  expect(tags(words, [...useless, exercise('Run')])).toEqual(['tag of run']);
  expect(tags(words.slice(0, 2), [exercise('went'), exercise('see')])).toEqual([
    'tag of go',
    'tag of see',
  ]);
  expect(tags(words, [exercise('ate')])).toEqual(['']);
});

test('exercises queue as they arrive, mistakes at the end; the one on the screen stays', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const add = (queue: PracticeQueue, ...names: string[]) =>
    placeCards(
      queue,
      toCards(
        [],
        names.map((name) => exercise(name)),
      ),
    );
  let queue = add(createQueue([...'abcde'].map(word)), 'a');
  queue = add(add(queue, 'b'), 'c');
  expect(answers(queue)).toBe('a b c _ _');
  queue = answerRight(answerWrong(answerWrong(queue)));
  expect(answers(queue)).toBe('c _ _ a b');
  expect(getCurrentCard(queue)?.answer).toBe('a');
  queue = add(queue, 'd', 'e', 'surplus');
  expect(answers(queue)).toBe('c a d e b');
  expect(warn).toHaveBeenCalledTimes(1);
  queue = answerRight(answerRight(answerRight(queue)));
  expect(getProgress(queue)).toBe(0.8);
  expect(getCards(queue).map((card) => card.tryNumber)).toEqual([0, 1, 0, 0, 1]);
});
