import { Linking } from 'react-native';
import { processFlags } from '@/core/config/flags';
import { platformGetDoc } from '@/core/platform/cloud/database';
import { showAlert } from '@/ui/dialogs/alert';
import { checkAppVersion, checkForceEasUpdate } from './versionChecks';

jest.mock('@/ui/dialogs/alert');
jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/core/platform/cloud/database');

const publish = (settings: object | undefined) =>
  jest.mocked(platformGetDoc).mockResolvedValueOnce({ data: () => settings } as never);
const alertTitle = () => jest.mocked(showAlert).mock.lastCall?.[0].title;

beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  processFlags.useDevApi = false;
});

test.each([
  ['the same version', { appVersionIOS: '2.7' }, undefined],
  ['a newer version', { appVersionIOS: '2.10.0' }, 'New version available'],
  ['no settings', undefined, undefined],
  ['only the other system', { appVersionAndroid: '2.7' }, 'Version check'],
  ['no text', { appVersionIOS: 3 }, 'Version check'],
])('version 2.7.0, with %s in the store', async (_, settings, expectedTitle) => {
  publish(settings);
  await checkAppVersion('2.7.0');
  expect(alertTitle()).toBe(expectedTitle);
});

test('without a connection the learner hears that the version is unknown', async () => {
  jest.mocked(platformGetDoc).mockRejectedValueOnce(new Error('offline'));
  await checkAppVersion('2.7.0');
  expect(alertTitle()).toBe('Version check');
});

test.each([
  ['an enabled entry for this version', true, { enabled: true, versionNumber: '2.7.0' }, true],
  ['an entry for another version', true, { enabled: true, versionNumber: '2.8.0' }, false],
  ['a disabled entry', true, { enabled: false, versionNumber: '2.7.0' }, false],
  ['no entry', false, undefined, false],
  ['no entry, in a build of the makers', true, undefined, true],
])('the development API with %s', async (_, before, ios, after) => {
  processFlags.useDevApi = before;
  publish({ appVersionIOS: '2.7.0', apiDevVersion: { ios } });
  await checkAppVersion('2.7.0');
  expect(processFlags.useDevApi).toBe(after);
});

test('the alert leads to the store', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  publish({ appVersionIOS: '3' });
  await checkAppVersion('2.7.0');
  jest.mocked(showAlert).mock.lastCall?.[0].buttons?.[0]?.onPress?.();
  await new Promise(setImmediate);
  expect(open).toHaveBeenCalled();
});

test.each([
  [{ versionNumbers: ['2.6.0', '2.7.0'] }, true],
  [{ versionNumbers: ['2.7'] }, false],
  [undefined, false],
])('an update is forced by %j: %s', async (settings, expected) => {
  publish(settings);
  expect(await checkForceEasUpdate('2.7.0')).toBe(expected);
});
