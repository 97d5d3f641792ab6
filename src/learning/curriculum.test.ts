/*
 * Checks the curriculum tables and the functions that read them, using the real English texts and
 * the glyph maps of the icon fonts instead of mocks. The first tests walk every level, pack and
 * skill, so an edit to the tables or the locale that leaves a gap shows up here. The later ones
 * pin lookups, sorting, progress, account fallbacks and decimals on chosen skill ids. Those cases
 * depend on where a skill stands, so moving a row can change their expected values.
 */
import fontAwesome from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome5Free.json';
import materialCommunity from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';
import material from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json';
import type { UserAccount } from '@/core/records/account';
import type { LevelId } from '@/core/records/levels';
import english from '@/i18n/locales/en/curriculum';
import {
  getAccentColorFromLevel,
  getCurrentProgressInPack,
  getFirstNSkillsFromLevel,
  getLevelFromUserAccount,
  getLevels,
  getPackFromPackIdx,
  getPacksFromLevel,
  getSkillById,
  getSkillsFromLevel,
  getSkillsFromPack,
  isHighestPackIdxInLevel,
  sortSkillById,
  sortSkills,
  truncateToDecimals,
} from './curriculum';

const levels = getLevels();
/**
 * In curriculum order, since levels, packs and skills are each read from arrays; the sorting check
 * below takes this list as its reference.
 */
const skills = levels.flatMap((level) => getSkillsFromLevel(level.id));

test('the curriculum is complete and in order', () => {
  const packSizes = levels.map((level) =>
    getPacksFromLevel(level.id).map((pack) => getSkillsFromPack(pack.id).length),
  );
  expect(levels.map((level) => level.id)).toEqual(['A1', 'A2', 'A3', 'B1', 'B2', 'B3']);
  expect(packSizes).toEqual([
    [6, 6, 6, 6, 6],
    [6, 6, 6, 5, 6, 6],
    [6, 6, 6, 6, 5],
    [6, 6, 6, 6, 6, 6],
    [4, 6, 6, 6, 6],
    [6, 6, 6, 6, 5],
  ]);
  // The pack sizes above also add up to 187, so an id used in two rows would make the set smaller
  // than the list.
  expect(new Set(skills.map((skill) => skill.id)).size).toBe(187);
  // Compares both ways: a skill without an English text fails, and so does a text whose skill is
  // gone.
  expect(Object.keys(english.skills).sort()).toEqual(skills.map((skill) => skill.id).sort());
  // Reverses a copy, because both reverse and sortSkills change the array they are given.
  expect(sortSkills([...skills].reverse())).toEqual(skills);
  const competent = getSkillsFromLevel('B1').map((skill) => skill.id);
  expect([competent[0], competent.at(-1)]).toEqual(['498f8049', 'f3fe5225']);
});

test('every skill has a sentence of its own and an icon that exists', () => {
  const glyphs = { materialCommunity, material, fontAwesome };
  // A missing text arrives here as an empty string and fails the pattern. The icon is looked up in
  // the glyph map of its own pack, as a name may exist in one font only.
  const faulty = skills.filter(
    ({ descriptionEN, icon, iconPack }) =>
      !/^I can .+\.$/.test(descriptionEN) || !(icon in glyphs[iconPack]),
  );
  expect(faulty).toEqual([]);
  expect(new Set(skills.map((skill) => skill.descriptionEN)).size).toBe(skills.length);
});

test('finds packs and skills by their ids', () => {
  expect(getPackFromPackIdx('A1', 4)).toMatchObject({ level: 'A1', title: 'Newbie 5' });
  // A1 has five packs, so 4 is the last valid index.
  expect(getPackFromPackIdx('A1', 5)).toBeUndefined();
  expect(getPacksFromLevel('B2')[0]).toMatchObject({ id: 'B2.0', title: 'Late Competent 1' });
  expect(getSkillById('14ecbac7')).toEqual({
    id: '14ecbac7',
    idxWithinPack: 5,
    descriptionEN: 'I can communicate the details of a car accident to an insurance agent.',
    packIdx: 1,
    level: 'B3',
    icon: 'car-crash',
    iconPack: 'fontAwesome',
  });
  expect(getSkillById('00000000')).toEqual({ id: '00000000' });
});

test('orders skills by level, pack and position', () => {
  const beyond = { level: 'C1', packIdx: 0, idxWithinPack: 1 };
  // Without a level the lookup gives -1, which puts the record before A1 whatever its packIdx.
  const unknown = { packIdx: 9 };
  const list = [beyond, getSkillById('e2bf8741'), getSkillById('4832d490'), unknown];
  const sorted = sortSkills(list);
  expect(sorted).toBe(list);
  expect([sorted[0], sorted[3]]).toEqual([unknown, beyond]);
  // The pack outweighs the position: sixth in pack 0 comes before first in pack 1.
  expect(sortSkillById('b58eb0fd', '8d5556d7')).toBeLessThan(0);
  expect(sortSkillById('11469342', '5f866871')).toBeGreaterThan(0);
  expect(sortSkillById('11469342', '11469342')).toBe(0);
});

test('a new learner starts with the first skills of the level', () => {
  const first = ['4832d490', 'a68eefcc', 'dc9a66cd', 'a9053500', '1cfef464'];
  expect(getFirstNSkillsFromLevel('A1', 5)).toEqual(first);
  expect(getFirstNSkillsFromLevel('A1', 6)).toHaveLength(6);
  // The first pack of B2 has four skills, and the list is not filled up from the next pack.
  expect(getFirstNSkillsFromLevel('B2', 5)).toHaveLength(4);
  expect(getFirstNSkillsFromLevel('A1', 0)).toEqual([]);
});

test.each<[number, LevelId, boolean]>([
  [3, 'A1', false],
  [4, 'A1', true],
  [4, 'A2', false],
  [5, 'A2', true],
  [1000, 'B3', true],
])('pack %i is the last one of %s or beyond: %s', (packIdx, level, isLast) => {
  expect(isHighestPackIdxInLevel(packIdx, level)).toBe(isLast);
});

// In the case with two packs, two of the five active skills lie in the first pack. Its other four
// count as 1 each, so the result is (4 + 0.2 + 0.4) / 6.
test.each<[string, [string, number][], number]>([
  ['no active skills', [], 0],
  [
    'the first five of the pack: the sixth has not begun',
    [
      ['4832d490', 0],
      ['a68eefcc', 0.5],
      ['dc9a66cd', 0],
      ['a9053500', 0],
      ['1cfef464', 0],
    ],
    0.5 / 6,
  ],
  [
    'the last five of the pack: the first is mastered',
    [
      ['b58eb0fd', 0],
      ['a68eefcc', 0],
      ['dc9a66cd', 0],
      ['a9053500', 0],
      ['1cfef464', 0],
    ],
    1 / 6,
  ],
  [
    'two packs: the rest of the first is mastered',
    [
      ['8d5556d7', 0],
      ['1b695fe7', 0],
      ['4e6951e4', 0],
      ['1cfef464', 0.2],
      ['b58eb0fd', 0.4],
    ],
    4.6 / 6,
  ],
  [
    'a whole pack of four and one skill beyond',
    [
      ['67f3d4ab', 0.5],
      ['e5b21fe5', 0.25],
      ['7ce5989d', 0],
      ['1732c21d', 0],
      ['cad3a9d9', 0],
    ],
    0.1875,
  ],
])('progress in the current pack with %s', (_case, active, progress) => {
  const items = active.map(([id, done]) => ({ id, progress: done }));
  expect(getCurrentProgressInPack(items)).toBeCloseTo(progress);
});

test('reads the level from the account and falls back to A1', () => {
  // The level is stored for deDE only, so an account whose main language is frFR finds none and
  // gets A1.
  const account = (activeLevel: string, mainLanguage = 'deDE') =>
    ({ mainLanguage, skillMetadata: { deDE: { activeLevel } } }) as unknown as UserAccount;
  const accounts = [account('B3'), account(''), account('B3', 'frFR'), {} as UserAccount, null];
  expect(accounts.map(getLevelFromUserAccount)).toEqual(['B3', 'A1', 'A1', 'A1', 'A1']);
  expect(['B1', 'C2', 'B3', ''].map(getAccentColorFromLevel)).toEqual(
    [1, 2, 3, 1].map((number) => `accent-color-${number}`),
  );
});

// The cut goes towards zero, so -1.239 gives -1.23 and not -1.24. It works on the binary product:
// 0.29 * 100 is 28.999999999999996, which becomes 28.
test.each([
  [0.29, 2, 0.28],
  [1.005, 2, 1],
  [-1.239, 2, -1.23],
  [99.9, 0, 99],
  [12.3456, 2, 12.34],
])('cuts %d to %i decimals', (value, decimals, cut) => {
  expect(truncateToDecimals(value, decimals)).toBe(cut);
});
