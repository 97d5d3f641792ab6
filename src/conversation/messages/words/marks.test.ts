import { groupWithMarks } from './marks';

test.each([
  ['テーマ は 「 旅行 」 です 。 どう ？', 'テーマ は 「旅行」 です。 どう？'],
  ['Voici : « Voyager ». Prêt ?', 'Voici: «Voyager». Prêt?'],
  ['— 色々 2 ¿Qué?', '— 色々 2 ¿Qué?'],
])('the marks of "%s" stay with their words', (text, grouped) => {
  const groups = groupWithMarks(text.split(' ').map((piece) => ({ text: piece })));
  expect(groups.map((group) => group.map((piece) => piece.text).join('')).join(' ')).toBe(grouped);
});
