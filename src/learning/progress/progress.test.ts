/*
 * Checks how two sources of skill progress are merged, and that the word lists split the range of
 * proficiency without overlap.
 */
import { WORD_USAGE_LEVEL } from '@/core/config/constants';
import { countMastered, getPackSkills } from './packSkills';
import { getListConditions, getScore } from './words';

// Jest hoists this above the imports, so modules that import the backend get an empty db.
jest.mock('@/core/backend/backend', () => ({ db: {} }));

test('the further of two reports on a skill counts, and only 1 is mastered', () => {
  const pack = { skills: ['a', 'b', 'c', 'd', 'e'] };
  const active = (currentProgress: number) => ({ currentProgress, lastUsedInConversation: 0 });
  const skills = getPackSkills(
    pack,
    { a: 0.4, b: 0.6, c: 1, d: 0.999 },
    { a: active(0.6), b: active(0.4) },
  );
  // Skill "a" takes the account's 0.6 over the stored 0.4, "b" the reverse; "e" is in neither
  // source and stays undefined.
  expect(skills.map(({ progress }) => progress)).toEqual([0.6, 0.6, 1, 0.999, undefined]);
  expect(countMastered(skills)).toBe(1);
});

test.each([
  [0, 0, undefined],
  [0.004, 0, 'started'],
  [0.4, 40, 'started'],
  [0.401, 40, 'learning'],
  [0.8, 80, 'learning'],
  [0.95, 95, 'mastered'],
  [0.955, 100, 'mastered'],
  [1, 100, 'mastered'],
])('a proficiency of %d shows as %i in the list "%s" alone', (proficiency, score, list) => {
  const compare = {
    '>': (bound: number) => proficiency > bound,
    '<=': (bound: number) => proficiency <= bound,
  };
  const { STARTED, LEARNING, MASTERED } = WORD_USAGE_LEVEL;
  const found = [STARTED, LEARNING, MASTERED].filter((name) =>
    getListConditions(name).every(([, operator, bound]) =>
      compare[operator as keyof typeof compare](bound as number),
    ),
  );
  // Compares the whole array, so a proficiency matching two lists fails too.
  expect(found).toEqual(list ? [list] : []);
  expect(getScore(proficiency)).toBe(score);
});
