import { createStore } from 'jotai';
import { getString, set } from '../storage/keyValueStore';
import {
  legalAtom,
  resetAtom,
  storageThemeAtom,
  themeAtom,
  userAccountAtom,
  userLoadingAtom,
} from './appAtoms';
import {
  chatInputRefAtom,
  hideHelpersAtom,
  inputMessageAtom,
  resetAtom as resetChatScreenAtom,
} from './chatScreenAtoms';
import {
  autoSubmitAtom,
  chatMessageSpeedAtom,
  freeModeAtom,
  resetStorageAtom,
  toolTipsShownAtom,
} from './chatSettingsAtoms';

const noTips = { chatInputTip: false, helperTip: false, autoRecordTip: false };

test.each([
  ['nothing', toolTipsShownAtom, 'tooltipsShown', '', noTips],
  ['a text', chatMessageSpeedAtom, 'chatSettingsSpeed', '"fast"', 'fast'],
  ['a number', autoSubmitAtom, 'autoSubmit', '3', 3],
  ['a number as a text', autoSubmitAtom, 'autoSubmit', '"3"', 3],
  ['a boolean', freeModeAtom, 'freeMode', 'false', false],
  ['a boolean as a text', freeModeAtom, 'freeMode', '"false"', false],
  ['null', freeModeAtom, 'freeMode', 'null', true],
  ['what is no JSON', freeModeAtom, 'freeMode', '{broken', true],
])('a persisted atom starts with %s that was stored', (_, atom, key, stored, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  set(key, stored);
  expect(createStore().get(atom as typeof freeModeAtom)).toEqual(expected);
});

test('what is set holds at once and at the next start', () => {
  const store = createStore();
  store.set(chatMessageSpeedAtom, 'slow');
  store.set(freeModeAtom, (isFree) => !isFree);
  expect(store.get(chatMessageSpeedAtom)).toBe('slow');
  expect(createStore().get(chatMessageSpeedAtom)).toBe('slow');

  store.set(resetStorageAtom);
  expect(store.get(chatMessageSpeedAtom)).toBe('normal');
  expect(createStore().get(freeModeAtom)).toBe(true);
});

test('signing out forgets the theme choice, not the theme in use or the record', () => {
  const store = createStore();
  const account = { userId: 'ada', knownLanguage: 'enUS' };
  store.set(userAccountAtom, account);
  store.set(userLoadingAtom, false);
  store.set(legalAtom, 0);
  store.set(themeAtom, 'dark');
  store.set(storageThemeAtom, 'dark');

  store.set(resetAtom);

  expect(getString('themeNew')).toBe('"no-value"');
  expect(store.get(storageThemeAtom)).toBe('no-value');
  expect(store.get(themeAtom)).toBe('dark');
  expect(store.get(userAccountAtom)).toBe(account);
  expect([store.get(userLoadingAtom), store.get(legalAtom)]).toEqual([true, -1]);
});

test('closing a chat empties its state and gives the next one an input reference of its own', () => {
  const store = createStore();
  const closedInput = store.get(chatInputRefAtom);
  store.set(inputMessageAtom, 'Hola');
  store.set(hideHelpersAtom, false);

  store.set(resetChatScreenAtom);

  expect(store.get(inputMessageAtom)).toBe('');
  expect(store.get(hideHelpersAtom)).toBe(true);
  expect(store.get(chatInputRefAtom)).not.toBe(closedInput);
});
