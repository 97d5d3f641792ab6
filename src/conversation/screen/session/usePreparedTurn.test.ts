import { act, renderHook } from '@testing-library/react-native';
import {
  type PlatformQuerySnapshot,
  platformOnSnapshotQuery,
} from '@/core/platform/cloud/database';
import { usePreparedTurn } from './usePreparedTurn';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/backend/backend', () => ({}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformCollection: jest.fn(),
  platformQuery: jest.fn(),
  platformOnSnapshotQuery: jest.fn(),
}));
jest.mock('@/conversation/data/chatRecords', () => ({ getPredefinedMessagesPath: jest.fn() }));
jest.mock('@/conversation/data/messageStore', () => ({ toChatMessages: (docs: object[]) => docs }));

test('a turn goes with its document, unless only the cache lacks it', () => {
  const { result } = renderHook(() => usePreparedTurn('chat'));
  const { next } = jest.mocked(platformOnSnapshotQuery).mock.lastCall?.[1] ?? {};
  const hear = (ids: string[], fromCache = false) => {
    const docs = ids.map((id) => ({ id, from: 'ada' }));
    act(() => next?.({ docs, metadata: { fromCache } } as unknown as PlatformQuerySnapshot));
    return result.current?.id;
  };
  expect(hear(['one'])).toBe('one');
  expect(hear([], true)).toBe('one');
  expect(hear([])).toBeUndefined();
  expect(hear(['two'], true)).toBe('two');
});
