import { groupWithMarks } from './marks';

test.each([
  ['テーマ は 「 旅行 」 です 。 どう ？', 'テーマ は 「旅行」 です。 どう？'],
  ['Voici : « Voyager ». Prêt ?', 'Voici: «Voyager». Prêt?'],
  ['— 色々 2 ¿Qué?', '— 色々 2 ¿Qué?'],
])('the marks of "%s" stay with their words', (text, grouped) => {
  const pieces = text.split(' ');
  const groups = groupWithMarks(pieces).map((group) => group.map((at) => pieces[at]).join(''));
  expect(groups.join(' ')).toBe(grouped);
});
