import { updateUserAccount } from '@/core/backend/dataOperations';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import * as analytics from '@/core/platform/reports/analytics';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { getAllKeys, getString, remove, set } from '@/core/storage/keyValueStore';
import { mxTrack, trackActivity, trackEnable, trackForget, trackPeopleSet } from './tracking';

jest.mock('@/core/platform/reports/analytics');
jest.mock('@/core/backend/dataOperations', () => ({
  updateUserAccount: jest.fn(async () => {}),
}));
jest.mock('@/core/backend/fetchFromAPI', () => ({
  fetchFromAPI: jest.fn(async () => ({ json: async () => ({}) })),
}));

const services = jest.mocked(analytics);
const NOW = new Date('2030-05-01T12:00:00Z');
const seconds = NOW.getTime() / 1000;
const event = (name: string) => ({ mixpanel: true, ads: false, event: name });

const queue = () =>
  getAllKeys()
    .filter((key) => key.startsWith('trackData'))
    .sort();
const sent = () => services.platformMxTrack.mock.calls.map(([name]) => name);

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  queue().forEach(remove);
  services.platformEnableMixpanel.mockResolvedValue(true);
  await trackEnable();
});

describe('the queue', () => {
  test('events wait for the terms, then follow the next live one', () => {
    trackActivity(event('first'), 1);
    trackActivity(event('second'), -1);
    expect(sent()).toEqual([]);
    expect(queue()).toEqual([`trackData_${seconds}`, `trackData_${seconds}_1`]);
    trackActivity(event('live'));
    expect(sent().sort()).toEqual(['KLB_first', 'KLB_live', 'KLB_second']);
    expect(queue()).toEqual([]);
  });

  test('an event stays stored until the services listen, whatever is sent before', async () => {
    trackForget();
    trackActivity(event('userCreated'), 1);
    trackActivity(event('page'));
    services.platformEnableMixpanel.mockResolvedValueOnce(false);
    await trackEnable();
    expect([sent(), queue().length]).toEqual([['KLB_page'], 1]);
    await trackEnable();
    expect([sent(), queue()]).toEqual([['KLB_page', 'KLB_userCreated'], []]);
  });

  test.each([
    [19, 20],
    [20, 21],
    [25, 21],
  ])('with %i entries, one more leaves %i, without the oldest', (before, after) => {
    for (let age = before; age > 0; age--) set(`trackData_${seconds - age}`, '{}');
    trackActivity(event('new'), 1);
    expect(queue()).toHaveLength(after);
    expect(queue()[0]).toBe(`trackData_${seconds - after + 1}`);
  });

  test('old and unreadable entries are dropped, and hold nothing else up', () => {
    set(`trackData_${seconds - 3600}`, JSON.stringify(event('old')));
    set(`trackData_${seconds - 3599}`, JSON.stringify(event('recent')));
    set(`trackData_${seconds - 5}`, '{broken');
    trackActivity(event('live'));
    expect(sent()).toEqual(['KLB_live', 'KLB_recent']);
    expect(queue()).toEqual([]);
  });

  test('only the service that could not take an event gets it again', () => {
    services.platformMetaLogEvent.mockImplementationOnce(() => {
      throw new Error('not ready');
    });
    trackActivity({ mixpanel: true, ads: true, event: 'both' });
    expect(JSON.parse(getString(queue()[0] ?? '') ?? '')).toMatchObject({
      mixpanel: false,
      trackingPlatform: ['meta'],
    });
    trackActivity(event('live'));
    expect(sent()).toEqual(['KLB_both', 'KLB_live']);
    expect(services.platformFirebaseLogEvent).toHaveBeenCalledTimes(1);
    expect(services.platformMetaLogEvent).toHaveBeenCalledTimes(2);
  });
});

describe('the services', () => {
  test('the e-mail service hears only of flat events that name it', () => {
    const properties = { howSad: 'not set' };
    trackActivity({ mixpanel: false, ads: true, event: 'KLB_1_page_pre-chat', properties });
    expect(services.platformFirebaseLogEvent).toHaveBeenCalledWith(
      'KLB_1_page_pre_chat',
      properties,
    );
    expect(services.platformMetaLogEvent).toHaveBeenCalledWith('KLB_1_page_pre-chat', properties);
    expect(fetchFromAPI).not.toHaveBeenCalled();

    const forMails = { mixpanel: false, ads: true, event: 'visit', trackingPlatform: ['loops'] };
    trackActivity({ ...forMails, properties: { deep: {} } });
    expect(fetchFromAPI).not.toHaveBeenCalled();
    trackActivity({ ...forMails, properties });
    expect(fetchFromAPI).toHaveBeenCalledWith('/v3/loops/loops/event', {
      user: null,
      body: { event: { eventName: 'KLB_visit', howSad: 'not set' } },
    });
  });

  test('direct events go out flat and under their own name', () => {
    mxTrack({ event: 'plain', properties: { a: { b: [1, { c: 2 }] }, d: [] } });
    mxTrack({ event: 'empty' });
    expect(services.platformMxTrack.mock.calls).toEqual([
      ['plain', { 'a.b[0]': 1, 'a.b[1].c': 2, d: [] }],
      ['empty', {}],
    ]);
  });
});

describe('the profile', () => {
  const account = { userId: 'ada', knownLanguage: 'deDE' } as UserAccount;
  const user = {
    uid: 'ada',
    email: 'ada@example.com',
    emailVerified: true,
    isAnonymous: false,
    providerData: [{ providerId: 'password' }],
    metadata: {},
    stsTokenManager: { refreshToken: 'secret' },
  } as unknown as AuthUser;
  const people = { set: jest.fn() };

  beforeEach(() => {
    services.platformMxPeople.mockReturnValue(people);
  });

  test('goes out once, five seconds after the last change', () => {
    for (let change = 0; change < 10; change++) {
      trackPeopleSet({ ...account, lastLoginPlatform: `${change}` }, user);
      jest.advanceTimersByTime(1000);
    }
    jest.advanceTimersByTime(3999);
    expect(people.set).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(people.set.mock.calls).toEqual([[expect.objectContaining({ KLB_U_platform: '9' })]]);
  });

  test('is not repeated to a service that has it, and never carries a token', () => {
    trackPeopleSet(account, user);
    jest.runAllTimers();
    const changes = jest.mocked(updateUserAccount).mock.calls.map(([change]) => change);
    expect(changes.flatMap((change) => Object.keys(change ?? {}))).toEqual([
      'peopleSetServicesHash.mixpanel',
      'peopleSetServicesHash.googleAnalytics',
    ]);
    const [[, request]] = jest.mocked(fetchFromAPI).mock.calls as unknown as [
      [string, { body: object }],
    ];
    expect(JSON.stringify(request.body)).not.toContain('secret');

    const hashes = Object.fromEntries(
      changes.flatMap((change) =>
        Object.entries(change ?? {}).map(([path, hash]) => [path.split('.')[1], hash]),
      ),
    );
    trackPeopleSet({ ...account, peopleSetServicesHash: hashes }, user);
    jest.runAllTimers();
    expect(people.set).toHaveBeenCalledTimes(1);
    expect(services.platformSetFirebaseAnalyticsUserProperties).toHaveBeenCalledTimes(1);
  });

  test('is told once, whatever another device has told, and again when it changes or is lost', async () => {
    jest.mocked(fetchFromAPI).mockRejectedValueOnce(new Error('no network'));
    const peopleSetServicesHash = { mixpanel: 1, googleAnalytics: 1, loops: 1 };
    for (const knownLanguage of ['frFR', 'frFR', 'frFR', 'esES', 'frFR'] as const) {
      trackPeopleSet({ ...account, knownLanguage, peopleSetServicesHash }, user);
      await jest.runAllTimersAsync();
    }
    const told = ['frFR', 'esES', 'frFR'].map((language) => [
      expect.objectContaining({ KLB_U_knownLanguage: language }),
    ]);
    expect(people.set.mock.calls).toEqual(told);
    expect(services.platformSetFirebaseAnalyticsUserProperties.mock.calls).toEqual(told);
    expect(fetchFromAPI).toHaveBeenCalledTimes(1 + told.length);
  });
});
