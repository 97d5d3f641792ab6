import { createStore } from 'jotai';
import type { AuthUser } from '@/core/records/account';
import { audioOnlyAtom } from '@/core/state/chatSettingsAtoms';
import { publishUserAtom } from './learnerAtoms';

test("a sign-in that ends elsewhere leaves none of the learner's settings to the next one", () => {
  const store = createStore();
  store.set(audioOnlyAtom, true);
  for (const user of [null, { uid: 'ada' }, { uid: 'ada' }]) {
    store.set(publishUserAtom, user as AuthUser | null);
  }
  expect(store.get(audioOnlyAtom)).toBe(true);
  store.set(publishUserAtom, null);
  expect(store.get(audioOnlyAtom)).toBe(false);
});
