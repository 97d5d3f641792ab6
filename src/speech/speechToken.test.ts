import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { getAllKeys } from '@/core/storage/keyValueStore';
import { forgetToken, getTokenOrRefresh } from './speechToken';

jest.mock('@/core/backend/fetchFromAPI', () => ({ fetchFromAPI: jest.fn() }));

const backend = jest.mocked(fetchFromAPI);
const answer = (body: object) => ({ json: async () => body }) as Response;
const MINUTE = 60_000;

test('the token is asked for every nine minutes and never written down', async () => {
  jest.useFakeTimers({ now: 0 });
  backend.mockRejectedValueOnce(new Error('offline'));
  expect(await getTokenOrRefresh()).toMatchObject({ token: '', region: '', fetchType: 'fetch' });
  backend.mockResolvedValueOnce(answer({ token: 'half' }));
  expect((await getTokenOrRefresh()).error).toBeDefined();

  backend.mockResolvedValueOnce(answer({ token: 'first', region: 'west' }));
  expect(await getTokenOrRefresh()).toEqual({ token: 'first', region: 'west', fetchType: 'fetch' });
  jest.setSystemTime(9 * MINUTE);
  expect(await getTokenOrRefresh()).toEqual({ token: 'first', region: 'west', fetchType: 'read' });
  expect(backend).toHaveBeenCalledTimes(3);

  jest.setSystemTime(9 * MINUTE + 1);
  backend.mockResolvedValueOnce(answer({ token: 'second', region: 'west' }));
  expect((await getTokenOrRefresh()).token).toBe('second');
  forgetToken();
  backend.mockResolvedValueOnce(answer({ token: 'third', region: 'west' }));
  expect((await getTokenOrRefresh()).token).toBe('third');
  expect(getAllKeys()).toEqual([]);
});
