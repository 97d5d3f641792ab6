import { act, renderHook } from '@testing-library/react-native';
import { onFetchUpdateAsync } from '@/core/chat/appUpdate';
import { usePhoneChecks } from './usePhoneChecks';
import { checkForceEasUpdate } from './versionChecks';

jest.mock('@/core/chat/appUpdate', () => ({ onFetchUpdateAsync: jest.fn() }));
jest.mock('./versionChecks', () => ({
  checkAppVersion: async () => {},
  checkForceEasUpdate: jest.fn(),
}));

test.each([true, false])(
  'an update stops the learner once fetched, if forced: %s',
  async (isForced) => {
    jest.mocked(checkForceEasUpdate).mockResolvedValue(isForced);
    const { result } = renderHook(() => usePhoneChecks(() => {}));
    await act(async () => {});
    expect(result.current).toBe(false);

    const [setFetched] = jest.mocked(onFetchUpdateAsync).mock.lastCall ?? [];
    act(() => setFetched?.(true));
    expect(result.current).toBe(isForced);
  },
);
