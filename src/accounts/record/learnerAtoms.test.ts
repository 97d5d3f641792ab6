import { createStore } from 'jotai';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { legalAtom, userAccountAtom, userAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { inputMessageAtom } from '@/core/state/chatScreenAtoms';
import { audioOnlyAtom } from '@/core/state/chatSettingsAtoms';
import { getAllKeys, remove, set } from '@/core/storage/keyValueStore';
import { publishUserAtom } from './learnerAtoms';

const learners = [
  'cachedRouteParams_chat',
  'literalTranslation_7',
  'userName',
  'like',
  'trackData_1',
];
const others = ['shownTutorial', 'likeNoKeyOfOurs'];
const keysLeft = () => [...learners, ...others].filter((key) => getAllKeys().includes(key));

/** Starts the app, which publishes these users one after the other. */
function start(...uids: (string | null)[]) {
  const store = createStore();
  const publish = (uid: string | null, isAnonymous = false) =>
    store.set(publishUserAtom, uid ? ({ uid, isAnonymous } as AuthUser) : null);
  for (const uid of uids) publish(uid);
  return { store, publish };
}

/** What the learner does leaves its traces in the app and on the device. */
function use({ store }: ReturnType<typeof start>, uid: string) {
  for (const key of [...learners, ...others]) set(key, 'stored');
  store.set(userAccountAtom, { userId: uid } as UserAccount);
  store.set(userLoadingAtom, false);
  store.set(legalAtom, 0);
  store.set(audioOnlyAtom, true);
  store.set(inputMessageAtom, 'Hola');
}

const traces = ({ store }: ReturnType<typeof start>) => ({
  account: store.get(userAccountAtom),
  isLoading: store.get(userLoadingAtom),
  legalState: store.get(legalAtom),
  isAudioOnly: store.get(audioOnlyAtom),
  text: store.get(inputMessageAtom),
  keys: keysLeft(),
});

const nothing = {
  account: null,
  isLoading: true,
  legalState: -1,
  isAudioOnly: false,
  text: '',
  keys: others,
};

beforeEach(() => getAllKeys().forEach(remove));

test.each([
  ['nobody', null],
  ['another learner', 'bob'],
])('%s finds nothing of the learner before', (_, next) => {
  const app = start('ada');
  use(app, 'ada');
  app.publish(next);
  expect(traces(app)).toEqual(nothing);
  expect(app.store.get(userAtom)?.uid).toBe(next ?? undefined);
});

test('who signs up or is loaded afresh keeps everything, and so does who comes from the first page', () => {
  const app = start(null);
  set('userName', 'stored');
  app.publish('ada', true);
  expect(keysLeft()).toEqual(['userName']);
  use(app, 'ada');
  const before = traces(app);
  app.publish('ada');
  expect(traces(app)).toEqual(before);
});

test.each([null, 'bob'])(
  'a learner who left while the app was closed is forgotten for %s',
  (next) => {
    use(start('ada'), 'ada');
    expect(traces(start(next))).toEqual(nothing);
  },
);

test('a tab that wakes up late takes nothing from the next learner', () => {
  const sleeping = start('ada');
  use(sleeping, 'ada');
  use(start(null, 'bob'), 'bob');
  sleeping.publish(null);
  sleeping.publish('bob');
  const theirs = { isAudioOnly: true, keys: [...learners, ...others] };
  expect(traces(sleeping)).toEqual({ ...nothing, ...theirs });
});
