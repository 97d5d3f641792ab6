import { deselectWord, giveHint, selectWord, spells } from './wordOrder';

const words = (text: string) => text.split(' ').filter(Boolean);

test.each([
  ['Yo soy Ada.', true],
  ['Yosoy A da.', true],
  ['yo soy Ada.', false],
  ['Yo soy Ada', false],
  ['soy Yo Ada.', false],
  ['', false],
])('"%s" spells "Yo soy Ada.": %s', (row, isRight) => {
  expect(spells(words(row), 'Yo soy Ada.')).toBe(isRight);
});

test('of two equal words, the one that was pressed moves', () => {
  const chosen = selectWord({ row: ['no'], pool: words('no sé no') }, 2);
  expect(chosen).toEqual({ row: words('no no'), pool: words('no sé') });
  expect(deselectWord(chosen, 0)).toEqual({ row: ['no'], pool: words('no sé no') });
});

test.each([
  ['begins the sentence', ['', 'x a b a'], ['a', 'x b a']],
  ['adds the next word', ['a b', 'x a'], ['a b a', 'x']],
  ['puts back all from the first wrong word on', ['a x b', 'a'], ['a b', 'a x']],
  ['replaces a wrong first word', ['b a', 'x a'], ['a', 'x b a']],
  ['only takes away a word too many', ['a b a x', ''], ['a b a', 'x']],
  ['leaves the right sentence alone', ['a b a', 'x'], ['a b a', 'x']],
])('a hint %s', (_, [row = '', pool = ''], after) => {
  const hinted = giveHint({ row: words(row), pool: words(pool) }, words('a b a'));
  expect([hinted.row.join(' '), hinted.pool.join(' ')]).toEqual(after);
});
