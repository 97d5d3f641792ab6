import { renderHook } from '@testing-library/react-native';
import type { AuthUser, UserAccount } from '../records/account';
import {
  getAccountAge,
  getAccountProvider,
  getAzureLanguageRecognitionCode,
  getConversationLevel,
  getOppositeGender,
  getTotalNumberOfChats,
} from './account';
import { getQueryParams } from './addresses';
import { hexToRgb, hexToRgba, rgbaObjectToRgbaString } from './color';
import { average, clamp, countTruesFromEnd, hasDuplicates, listIntersect } from './numbers';
import {
  checkObjectTypes,
  flattenArray,
  flattenForMixpanel,
  makeObjectContainOnlyStrings,
  mergeDeep,
  objectHasProperty,
  removeAllUndefinedProperties,
  removeProperties,
} from './records';
import {
  formatDate,
  formatTimer,
  stringLengthDependentDelay,
  timestampSafetyWrapper,
} from './timing';
import { useIsMount } from './useIsMount';

afterEach(() => jest.restoreAllMocks());

test.each([
  [0, '00:00'],
  [59.6, '01:00'],
  [65, '01:05'],
  [3600, '60:00'],
])('%d seconds are %s', (seconds, text) => expect(formatTimer(seconds)).toBe(text));

test('times', () => {
  expect(formatDate(new Date(2024, 2, 5))).toBe('05.03.24');
  expect(timestampSafetyWrapper(1700000000)).toBe(1700000000);
  expect(timestampSafetyWrapper(1700000000999)).toBe(1700000000);
});

test('typing takes as long as the text', () => {
  expect(stringLengthDependentDelay('')).toBe(0);
  const draw = jest.spyOn(Math, 'random').mockReturnValue(0);
  expect(stringLengthDependentDelay('1234567890')).toBeCloseTo(945);
  expect(stringLengthDependentDelay('a'.repeat(67))).toBeCloseTo(6300);
  draw.mockReturnValue(1);
  expect(stringLengthDependentDelay('1234567890')).toBeCloseTo(1035);
  expect(stringLengthDependentDelay('a'.repeat(500))).toBeCloseTo(6900);
});

test('records become flat for analytics', () => {
  expect(flattenForMixpanel({ a: { b: 1, c: [2, { d: 3 }] }, e: [], f: {}, g: null })).toEqual({
    'a.b': 1,
    'a.c[0]': 2,
    'a.c[1].d': 3,
    e: [],
    f: {},
    g: null,
  });
  expect(flattenForMixpanel({})).toEqual({});
  expect(flattenArray([1, [2, [3, []]], 4])).toEqual([1, 2, 3, 4]);
});

test('records lose what has no value, in place', () => {
  const record = { a: undefined, b: null, c: { d: undefined, e: 0 }, f: [{ g: undefined }] };
  expect(removeAllUndefinedProperties(record)).toBe(record);
  expect(Object.keys(record)).toEqual(['b', 'c', 'f']);
  expect(Object.keys(record.c)).toEqual(['e']);
  expect(Object.keys(record.f[0] ?? {})).toEqual([]);
  expect(removeAllUndefinedProperties(null)).toBeNull();
});

test('records are copied, checked and merged', () => {
  const record = { a: 1, b: 'x' };
  expect(removeProperties(record, ['a'])).toEqual({ b: 'x' });
  expect(record.a).toBe(1);
  expect(makeObjectContainOnlyStrings({ a: 1.5, b: true, c: 'x' })).toEqual({
    a: '1.5',
    b: 'true',
    c: 'x',
  });
  expect(checkObjectTypes(record, ['string', 'number'])).toBe(true);
  expect(checkObjectTypes({ a: null }, ['string', 'number'])).toBe(false);
  expect(objectHasProperty({ a: undefined }, 'a')).toBe(false);
  expect(objectHasProperty({ a: null }, 'a')).toBe(true);
  expect(objectHasProperty({}, 'toString')).toBe(false);

  const target = { a: { b: 1 }, list: [1, 2], text: 'stays' };
  expect(mergeDeep(target, { a: { c: 2 }, list: [3], text: { d: 1 } }, { e: { f: 3 } })).toBe(
    target,
  );
  expect(target).toEqual({ a: { b: 1, c: 2 }, list: [3], text: 'stays', e: { f: 3 } });
  mergeDeep({}, JSON.parse('{"__proto__": {"spoilt": true}}'));
  expect({}).not.toHaveProperty('spoilt');
});

const signedInWith = (...providers: string[]) =>
  ({ providerData: providers.map((providerId) => ({ providerId })) }) as AuthUser;

test.each([
  [signedInWith(), 'unknown'],
  [signedInWith('google.com', 'password'), 'google'],
  [signedInWith('apple.com'), 'apple'],
  [signedInWith('password'), 'password'],
])('provider %#', (user, provider) => expect(getAccountProvider(user)).toBe(provider));

test('a provider that calls itself unknown is a failure', () => {
  expect(() => getAccountProvider(signedInWith('unknown'))).toThrow('Unknown account provider');
});

test('level and chats of an account', () => {
  const skillMetadata = {
    deDE: { activeLevel: 'B1', chatsFinished: 3 },
    frFR: { activeLevel: 'A2' },
    esES: { activeLevel: 'A1', chatsFinished: 4 },
  } as unknown as UserAccount['skillMetadata'];
  const account = { mainLanguage: 'deDE', skillMetadata };

  expect(getConversationLevel(account)).toBe('B1');
  expect(getConversationLevel(account, 'frFR')).toBe('A2');
  expect(getConversationLevel(account, 'itIT')).toBe('A1');
  expect(getConversationLevel({ mainLanguage: 'deDE' })).toBe('A1');
  expect(getTotalNumberOfChats(account)).toBe(7);
  expect(getTotalNumberOfChats(null)).toBe(0);
});

test('what an account is called elsewhere', () => {
  const codes = ['enUS', 'cmnCN', 'nbNO', 'ptBR'].map(getAzureLanguageRecognitionCode);
  expect(codes).toEqual(['en-US', 'zh-CN', 'nb-NO', 'pt-BR']);
  expect(['MALE', 'FEMALE', 'other'].map(getOppositeGender)).toEqual(['FEMALE', 'MALE', 'NEUTRAL']);

  const created = new Date(Date.now() - 25 * 60 * 60 * 1000).toUTCString();
  expect(getAccountAge({ metadata: { creationTime: created } }, true)).toBe(2);
});

test('colours', () => {
  jest.spyOn(console, 'log').mockImplementation();
  expect(hexToRgba('#fff', 0.5)).toBe('rgba(255, 255, 255, 0.5)');
  expect(hexToRgba('#1E90FF', 0.1)).toBe('rgba(30, 144, 255, 0.1)');
  expect(hexToRgba('red', 0.1)).toBe('red');
  expect(hexToRgba('#12345', 0.1)).toBe('#12345');
  expect(console.log).toHaveBeenCalledTimes(2);
  expect(hexToRgb('1e90ff', 0)).toEqual({ r: 30, g: 144, b: 255, a: 0 });
  expect(hexToRgb('#fff')).toBeUndefined();
  expect(rgbaObjectToRgbaString({ r: 1, g: 2, b: 3, a: 0 })).toBe('rgba(1,2,3,1)');
});

test('numbers and lists', () => {
  expect(average([])).toBe(0);
  expect(average([1, 2])).toBe(1.5);
  expect([clamp(5, 0, 3), clamp(-1, 0, 3)]).toEqual([3, 0]);
  expect([hasDuplicates([1, 2, 1]), hasDuplicates([1, 2])]).toEqual([true, false]);
  expect(listIntersect([3, 1, 2], [2, 3])).toEqual([3, 2]);
  expect(countTruesFromEnd([1, 0, 1, 1])).toBe(2);
  expect(countTruesFromEnd([1, 1, 0])).toBe(0);
  expect(countTruesFromEnd([1, 1, 0], true)).toBe(2);
  expect(getQueryParams('https://x.example/a?b=c%20d&e=#f?g=h')).toEqual({ b: 'c d', e: '' });
});

test('a component knows its first render', () => {
  const { result, rerender } = renderHook(useIsMount);
  expect(result.current).toBe(true);
  rerender({});
  expect(result.current).toBe(false);
});
