import { act, renderHook } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { PlatformQuerySnapshot } from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useWordLists } from './useWordLists';
import { FAVORITES, favoriteToggleFireStore, getVocabularyFromFirestore } from './words';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('@/core/backend/backend', () => ({ db: {} }));
jest.mock('./words', () => ({
  ...jest.requireActual('./words'),
  getVocabularyFromFirestore: jest.fn(),
  favoriteToggleFireStore: jest.fn(),
}));

/** The reads so far, as "list after cursor"; each is answered by the test. */
let reads: { name: string; answer: (ids?: string) => Promise<void> }[];

function open(list: number) {
  reads = [];
  mockIsFocused = true;
  getDefaultStore().set(userAtom, { uid: 'ana' } as AuthUser);
  getDefaultStore().set(userAccountAtom, { mainLanguage: 'esES' } as UserAccount);
  jest.mocked(getVocabularyFromFirestore).mockImplementation(
    (_user, _account, cursor, index) =>
      new Promise((resolve, reject) => {
        const toDocument = (id: string) => ({
          id,
          data: () => ({ text: id, proficiency: 0.5, favorite: index === FAVORITES }),
        });
        const answer = (ids?: string) =>
          act(async () => {
            if (ids === undefined) return reject(new Error('offline'));
            resolve({ docs: [...ids].map(toDocument) } as unknown as PlatformQuerySnapshot);
          });
        reads.push({ name: `${index} after ${cursor?.id ?? '-'}`, answer });
      }),
  );
  const selected = { current: list };
  const { result, rerender } = renderHook(() => useWordLists(selected.current, selected));
  function select(next: number, isFocused = true) {
    selected.current = next;
    mockIsFocused = isFocused;
    rerender({});
  }
  const shown = () => result.current.words?.map(({ id }) => id).join('');
  const more = () => act(() => result.current.getMoreVocabulary());
  return { result, select, shown, more };
}

const names = () => reads.map(({ name }) => name);

test('pages follow their cursor into their own list, which is kept until the screen is left', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { result, select, shown, more } = open(2);
  await reads[0]?.answer('ab');
  more();
  more();
  select(1);
  expect(shown()).toBeUndefined();
  await reads[1]?.answer('bc');
  await reads[2]?.answer('x');
  expect(shown()).toBe('x');
  select(2);
  expect(shown()).toBe('abc');

  more();
  await reads[3]?.answer();
  expect([shown(), result.current.hasFailed]).toEqual(['abc', true]);
  more();
  select(2, false);
  select(2);
  await reads[5]?.answer('ba');
  await reads[4]?.answer('d');
  expect(shown()).toBe('ba');
  expect(names()).toEqual([
    '2 after -',
    '2 after b',
    '1 after -',
    '2 after c',
    '2 after c',
    '2 after -',
  ]);
});

test('a new favourite is listed even if the list was read before its mark arrived', async () => {
  let confirm = () => {};
  jest.mocked(favoriteToggleFireStore).mockReturnValue(
    new Promise((resolve) => {
      confirm = resolve;
    }),
  );
  const { result, select, shown } = open(2);
  await reads[0]?.answer('a');
  act(() => void result.current.toggleMark('a', false));
  expect(result.current.words?.[0]?.favorite).toBe(true);
  select(FAVORITES);
  await reads[1]?.answer('z');
  await act(async () => confirm());
  await reads[2]?.answer('az');
  expect(shown()).toBe('az');

  await act(() => result.current.toggleMark('a', true));
  expect([shown(), reads.length]).toEqual(['z', 3]);
});
