import { getSkillsFromLevel } from '@/learning/curriculum';
import { buildInitialUserProgressSkillPerLanguage, selectActiveSkills } from './skillSelection';

const idsOf = (level: 'A1' | 'A3') => getSkillsFromLevel(level).map(({ id }) => id);

test('a new language starts with the first skills of the first pack', () => {
  const skillsAt = (level: 'A1' | 'B2') =>
    Object.keys(buildInitialUserProgressSkillPerLanguage(level).activeSkills).length;
  expect(skillsAt('A1')).toBe(5);
  expect(skillsAt('B2')).toBe(4);
});

test('the next unmastered skills are taken in curriculum order, across packs', () => {
  const ids = idsOf('A1');
  // Of the first pack of six, only the fifth is left to master.
  const progressOf = new Map(ids.slice(0, 6).map((id) => [id, 1]));
  progressOf.set(ids[4] ?? '', 0.99);
  const entry = selectActiveSkills('A1', progressOf);

  expect(Object.keys(entry.activeSkills).sort()).toEqual([ids[4], ...ids.slice(6, 10)].sort());
  expect(entry.activeSkills[ids[4] ?? '']?.currentProgress).toBe(0.99);
  expect(entry).toMatchObject({
    lowestActivePackIndex: 0,
    lowestActivePackIndexWillUpgradeLevel: false,
  });
});

test('an id of digits alone does not jump the queue', () => {
  // The pack "A3.3" begins with 52290641, which objects list before every other key.
  const ids = idsOf('A3');
  const start = ids.indexOf('52290641') - 3;
  const progressOf = new Map(ids.slice(0, start).map((id) => [id, 1]));
  const entry = selectActiveSkills('A3', progressOf);
  expect(Object.keys(entry.activeSkills)).toHaveLength(5);
  expect(entry.lowestActivePackIndex).toBe(2);
});

test.each([
  ['three skills are left', 3, 4],
  ['every skill is mastered', 0, 1000],
])('the end of a level: %s', (_name, left, lowestActivePackIndex) => {
  const ids = idsOf('A1');
  const mastered = ids.slice(0, ids.length - left);
  const entry = selectActiveSkills('A1', new Map(mastered.map((id) => [id, 1])));
  expect(Object.keys(entry.activeSkills)).toHaveLength(left);
  expect(entry).toMatchObject({
    lowestActivePackIndex,
    lowestActivePackIndexWillUpgradeLevel: true,
  });
});
