import { findMarked } from './findMarked';

test.each([
  ['Hola,\n\n¿qué\n\ntal?\n\nBien.', 'Hola, ¿qué tal?\n\nBien. Adiós.', 'Hola, ¿qué tal?\n\nBien.'],
  ['今日\n\nは\n「\n\n旅行', 'はい。\n今日は「旅行」です。', '今日は「旅行'],
  ['de\n\nla', 'Adelante, de la mano.', 'de la'],
  ['a.b\n\n(c', 'axb (c) a.b (c)', 'a.b (c'],
  ['Ada\n\nHola,', 'Hola, ¿qué tal?', undefined],
])('what was marked in words is copied as it stands in its text', (marked, text, found) => {
  expect(findMarked(marked, text)).toBe(found);
});
