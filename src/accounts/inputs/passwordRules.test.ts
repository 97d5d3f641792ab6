import { checkPasswordError, getStrength } from './passwordRules';

test.each([
  ['', undefined, 'invalid'],
  ['letters', undefined, 'invalid'],
  ['ab1cd', undefined, undefined],
  ['secret1', 'secret1', undefined],
  ['secret1', 'secret2', 'noMatch'],
  ['', 'secret1', undefined],
  ['secret1', '', undefined],
])('"%s" beside "%s": %s', (password, mustEqual, error) => {
  expect(checkPasswordError(password, mustEqual)).toBe(error);
});

test.each([
  ['', 10],
  ['abc', 33],
  ['ab1cd', 67],
  ['abc123', 100],
])('the strength of "%s" is %i', (password, strength) => {
  expect(Math.round(getStrength(password))).toBe(strength);
});
