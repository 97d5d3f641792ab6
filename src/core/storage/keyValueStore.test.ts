import { getAllKeys, getBoolean, getNumber, getString, remove, set } from './keyValueStore';
import { textStore } from './textStore';

const readAll = (key: string) => [getString(key), getNumber(key), getBoolean(key)];

test.each([
  ['text', ['text', undefined, undefined]],
  ['', ['', undefined, undefined]],
  ['5', ['5', undefined, undefined]],
  ['\u0001n5', ['\u0001n5', undefined, undefined]],
  [5.5, [undefined, 5.5, undefined]],
  [0, [undefined, 0, undefined]],
  [true, [undefined, undefined, true]],
  [false, [undefined, undefined, false]],
  ['true', ['true', undefined, true]],
  ['false', ['false', undefined, false]],
])('%j comes back with its type only', (value, expected) => {
  set('key', value);
  expect(readAll('key')).toEqual(expected);
});

test('a missing value changes nothing, a removed one is gone', () => {
  set('kept', 1);
  set('kept', undefined);
  set('never', null);
  expect(getNumber('kept')).toBe(1);
  expect(getAllKeys()).toContain('kept');
  expect(getAllKeys()).not.toContain('never');
  remove('kept');
  remove('never');
  expect(readAll('kept')).toEqual([undefined, undefined, undefined]);
});

test('reads what the persisted atoms wrote as JSON', () => {
  textStore.set('chatSettingsSpeed', '"slow"');
  expect(getString('chatSettingsSpeed')).toBe('"slow"');
});
