import { readAchievement, readSkillProgress, readWord } from './progress';
import { reportOddRecordsTo } from './reading';

const report = jest.fn();
reportOddRecordsTo(report);

const word = { text: 'sol', tag: 'NOUN', proficiency: 0.5 };
const medal = { icon: { type: 'icon', name: 'medal', pack: 'material' }, level: 2 };

test.each([
  ['a', readSkillProgress, { currentProgress: 1 }, { id: 'a', currentProgress: 1 }, ''],
  [
    'b',
    readSkillProgress,
    { id: null, currentProgress: null },
    { id: 'b', currentProgress: 0 },
    'currentProgress',
  ],
  ['c', readWord, word, word, ''],
  ['d', readWord, { ...word, text: 7, favorite: 'yes' }, { ...word, text: '7' }, 'text, favorite'],
  ['e', readWord, { ...word, text: { es: 'sol' } }, undefined, 'text'],
  ['metadata', readWord, { lastUpdated: 1 }, undefined, ''],
  ['f', readAchievement, medal, { ...medal, id: 'f' }, ''],
  ['g', readAchievement, { level: '3' }, { id: 'g', icon: {}, level: 3 }, 'icon, level'],
])('the document "%s" is mended or left out, and reported if odd', (id, read, data, shape, odd) => {
  report.mockClear();
  expect(read({ id, data: () => data })).toEqual(shape);
  const reported = report.mock.calls.map(([error]) => error.message.split(': ')[1]);
  expect(reported.join()).toBe(odd);
});
