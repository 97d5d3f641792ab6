import { activateRemoteConfig } from '@/core/config/remoteConfig';
import { set } from '@/core/storage/keyValueStore';
import {
  platformEnableMixpanel,
  platformFirebaseLogEvent,
  platformMxIdentify,
  platformMxPeople,
  platformMxTrack,
} from '../reports/analytics';
import {
  platformConfigActivate,
  platformConfigFetch,
  platformConfigGetAll,
  platformConfigSetDefaults,
} from './remoteConfig';

const fetchMock = jest.fn();
const turn = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(() => {
  globalThis.fetch = fetchMock.mockReset().mockImplementation(async () => new Response(null));
});

test('nothing is reported before the learner has agreed; then it goes out in order', async () => {
  platformMxTrack('first', { n: 1 });
  platformMxIdentify('u1');
  platformMxPeople()?.set({ level: 'A1' });
  platformFirebaseLogEvent('other', {});
  await turn();
  expect(fetchMock).not.toHaveBeenCalled();

  platformEnableMixpanel();
  await turn();
  platformMxTrack('last');
  await turn();
  expect(fetchMock.mock.calls.map(([, { body }]) => JSON.parse(body))).toEqual([
    { service: 'mixpanel', call: 'track', name: 'first', properties: { n: 1 } },
    { service: 'mixpanel', call: 'identify', uid: 'u1' },
    { service: 'mixpanel', call: 'setProfile', properties: { level: 'A1' } },
    { service: 'mixpanel', call: 'track', name: 'last' },
  ]);
});

test('fetched configuration counts from the next activation on', async () => {
  const read = async () => {
    const { title, limit } = await platformConfigGetAll();
    return [title?.asString(), title?.getSource(), limit?.asNumber()];
  };
  await platformConfigSetDefaults({ title: 'Default' });
  expect(await platformConfigActivate()).toBe(false);
  fetchMock.mockResolvedValueOnce(Response.json({ title: 'Fetched', limit: 12 }));
  await platformConfigFetch();
  expect(await read()).toEqual(['Default', 'default', undefined]);

  expect(await platformConfigActivate()).toBe(true);
  expect(await platformConfigActivate()).toBe(false);
  expect(await read()).toEqual(['Fetched', 'remote', 12]);

  fetchMock.mockResolvedValueOnce(new Response('', { status: 500 }));
  await expect(platformConfigFetch()).rejects.toThrow('500');
});

test.each(['{"title":', 'null', '"text"'])(
  'the spoilt entry %s gives the defaults',
  async (entry) => {
    set('remoteConfigFetched', entry);
    const setValues = jest.fn();
    await activateRemoteConfig(setValues);
    expect(setValues).toHaveBeenCalledWith({ title: 'Kelbrin' });
  },
);
