import type { UserAccount } from '@/core/records/account';
import { getActiveSkills, getPackProgress } from './packProgress';

const learner = (lowestActivePackIndex: number, skills: Record<string, number>) =>
  ({
    mainLanguage: 'esES',
    skillMetadata: {
      esES: {
        activeLevel: 'A1',
        activeSkills: Object.fromEntries(
          Object.entries(skills).map(([id, currentProgress]) => [id, { currentProgress }]),
        ),
        lowestActivePackIndex,
      },
    },
  }) as unknown as UserAccount;

test.each([
  ['someone without a record', null, { pack: 1, progress: 0 }],
  ['a beginner', learner(0, { '4832d490': 0.5, a68eefcc: 0.1 }), { pack: 1, progress: 0.1 }],
  ['someone who has mastered the level', learner(1000, {}), { pack: 5, progress: 1 }],
])('the pack of %s', (_, account, expected) => {
  expect(getPackProgress(account)).toEqual({
    pack: expected.pack,
    progress: expect.closeTo(expected.progress),
  });
});

test('active skills come in the order of the curriculum', () => {
  const account = learner(0, { '8d5556d7': 0, a68eefcc: 0.1, '4832d490': 0.5 });
  expect(getActiveSkills(account).map(({ id }) => id)).toEqual([
    '4832d490',
    'a68eefcc',
    '8d5556d7',
  ]);
});
