import { getWordLines } from './wordLines';

const show = (segmentation: string[], pronunciation: string[] = []) =>
  getWordLines({ segmentation, pronunciation }).map((line) =>
    line
      .map(({ text, pronunciation: reading }) => [text, reading].filter(Boolean).join('='))
      .join(' '),
  );

test.each([
  ['one line', ['Hola,', 'Ada.'], [], ['Hola, Ada.']],
  [
    'words that hold a break',
    ['Я', 'рад.\n\nКак', 'дела?'],
    ['Ya', 'rad.\n\nKak', 'dela?'],
    ['Я=Ya рад.=rad.', '', 'Как=Kak дела?=dela?'],
  ],
  [
    'a break that is not read',
    ['です', '。\n', '\n今日', 'は'],
    ['', '', 'きょう', ''],
    ['です 。', '', '今日=きょう は'],
  ],
  ['breaks alone', ['好', '。', '\n', '你'], [], ['好 。', '你']],
  ['a reading too few', ['Я', 'рад.'], ['Ya'], ['Я рад.']],
])('a message keeps its lines: %s', (_, pieces, readings, lines) => {
  expect(show(pieces, readings)).toEqual(lines);
});
