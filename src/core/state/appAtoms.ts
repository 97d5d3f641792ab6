import { atom } from 'jotai';
import { RESET } from 'jotai/utils';
import { KEYS_STRING } from '../config/dataNames';
import type { AuthUser, UserAccount } from '../records/account';
import { syncAtomWithStorage } from './atomStorage';

export type ThemeName = 'light' | 'dark';

/** -1: not decided yet, 0: accepted, 1: the learner has to accept the legal terms. */
export type LegalState = -1 | 0 | 1;

export type RemoteConfigValues = Record<string, string | number | boolean>;

export const userAtom = atom<AuthUser | null>(null);

/** The learner's record with its defaults filled in, kept current by the account loader. */
export const userAccountAtom = atom<UserAccount | null>(null);

/** True until it is known who is signed in and, for a learner, what their record holds. */
export const userLoadingAtom = atom(true);

export const legalAtom = atom<LegalState>(-1);

/** How many dialogs are open. Each counts itself. */
export const openDialogsAtom = atom(0);

/** Whether a dialog is open. */
export const modalVisibleAtom = atom((get) => get(openDialogsAtom) > 0);

/** How many dialogs and tips have gone from the browser's page, each with the focus that it held. */
export const goneDialogsAtom = atom(0);

/** The theme in use. */
export const themeAtom = atom<ThemeName>('light');

/** The theme that the learner chose; without a choice the device decides. */
export const storageThemeAtom = syncAtomWithStorage<ThemeName | 'no-value'>(
  KEYS_STRING.THEME,
  'no-value',
);

export const askedMsgPermissionsAtom = syncAtomWithStorage<boolean>(
  KEYS_STRING.ASKED_MSG_PERMISSIONS,
  false,
);

export const remoteConfigAtom = atom<RemoteConfigValues>({});

export const shownTutorialAtom = syncAtomWithStorage<boolean>(KEYS_STRING.SHOWN_TUTORIAL, false);

/** Forgets what belongs to the learner who leaves. The account loader empties the rest. */
export const resetAtom = atom(null, (_get, set) => {
  set(userLoadingAtom, true);
  set(legalAtom, -1);
  set(storageThemeAtom, RESET);
  set(askedMsgPermissionsAtom, RESET);
  set(remoteConfigAtom, {});
});
