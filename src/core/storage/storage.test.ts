import { act, renderHook } from '@testing-library/react-native';
import { getWithExpires, setWithExpires } from './expiringStore';
import { useAsync, useDebounce, useListState, usePrevious, useRetry } from './hooks';
import { getString, remove, set } from './keyValueStore';
import { useSavedRouteParams } from './useSavedRouteParams';
import { useSyncState } from './useSyncState';

test.each([
  [undefined, 'initial'],
  ['null', 'initial'],
  ['false', false],
  ['0', 0],
  ['hello', 'hello'],
  ['', ''],
  ['{"a":1}', { a: 1 }],
])('a synced state that finds %j starts as %j', (stored, expected) => {
  remove('key');
  set('key', stored);
  expect(renderHook(() => useSyncState<unknown>('initial', 'key')).result.current[0]).toEqual(
    expected,
  );
});

test('a synced state stores what it is set to, lists without what the filter drops', () => {
  const isKept = (word: string) => word !== 'drop';
  const { result } = renderHook(() => useSyncState<string[]>([], 'words', isKept));
  act(() => result.current[1](['keep', 'drop']));
  expect(result.current[0]).toEqual(['keep']);
  expect(getString('words')).toBe('["keep"]');
});

test('a screen without parameters gets those that it was last opened with', () => {
  const params = { chatId: 'x', onClose: () => {} };
  renderHook(() => useSavedRouteParams({ name: 'preChat', params }));
  const open = (name: string) => renderHook(() => useSavedRouteParams({ name })).result.current;
  expect(open('preChat')).toEqual({ chatId: 'x' });
  expect(open('postChat')).toBeUndefined();
});

test('an expiring text lives to the last millisecond and takes its time with it', () => {
  jest.useFakeTimers({ now: 1000 });
  setWithExpires('speech-token', 'secret');
  jest.setSystemTime(541000);
  expect(getWithExpires('speech-token', 540000)).toBe('secret');
  jest.setSystemTime(541001);
  expect(getWithExpires('speech-token', 540000)).toBeUndefined();
  jest.setSystemTime(1000);
  expect(getWithExpires('speech-token', 540000)).toBeUndefined();
  jest.useRealTimers();
});

test('a debounced value waits until it has stayed the same', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(({ text }: { text: string }) => useDebounce(text, 700), {
    initialProps: { text: 'a' },
  });
  const type = (text: string, pause: number) => {
    rerender({ text });
    act(() => jest.advanceTimersByTime(pause));
    return result.current;
  };
  expect([type('ab', 699), type('abc', 699), type('abc', 1)]).toEqual(['a', 'a', 'abc']);
  jest.useRealTimers();
});

test('the handlers of a list see each other at once and leave the old list alone', () => {
  const initial = ['b', 'c'];
  const { result } = renderHook(() => useListState(initial));
  const [, handlers, newest] = result.current;
  const after = (change: () => void) => {
    act(change);
    return newest.current.join('');
  };
  expect([
    after(() => {
      handlers.append('d');
      handlers.prepend('a');
    }),
    after(() => handlers.insert(1, 'x', 'y')),
    after(() => handlers.remove(1, 2)),
    after(() => handlers.reorder({ from: 0, to: 2 })),
    after(() => handlers.reorder({ from: 9, to: 0 })),
    after(() => handlers.setItem(0, 'B')),
    after(() =>
      handlers.applyWhere(
        (item) => item === 'a',
        (item) => item.toUpperCase(),
      ),
    ),
    after(handlers.pop),
    after(handlers.shift),
    after(() => handlers.filter((item) => item !== 'c')),
  ]).toEqual(['abcd', 'axybcd', 'abcd', 'bcad', 'bcad', 'Bcad', 'BcAd', 'BcA', 'cA', 'A']);
  expect(initial).toEqual(['b', 'c']);
});

test('an asynchronous value reports its failure; counting it starts no further run', async () => {
  const failing = jest.fn().mockRejectedValue('no');
  const { result } = renderHook(() => useAsync({ asyncFunction: failing }));
  expect(result.current.loading).toBe(true);
  await act(async () => {});
  expect(result.current).toEqual({ data: null, loading: false, error: 'no' });

  const recovering = jest.fn().mockRejectedValueOnce('no').mockResolvedValue('yes');
  const retried = renderHook(() => useRetry({ asyncFunction: recovering })).result;
  await act(async () => {});
  expect(retried.current).toEqual({ data: null, loading: false, error: 'no', failures: 1 });
  expect(recovering).toHaveBeenCalledTimes(1);
});

test('the previous value is that of the last render, changed or not', () => {
  const { result, rerender } = renderHook(usePrevious<number>, { initialProps: 1 });
  const after = (value: number) => {
    rerender(value);
    return result.current;
  };
  expect([result.current, after(2), after(2)]).toEqual([undefined, 1, 2]);
});
