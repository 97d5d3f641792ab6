import type { UserAccount } from '../../accounts/types';
import { platformDocUpdate } from '../platform/database';
import { platformCheckMsgPermission } from '../platform/permissions';
import { updateDeviceToken } from './accountUpkeep';

jest.mock('../../accounts/tracking/senders', () => ({}));
jest.mock('../../accounts/userAccountWriters', () => ({}));
jest.mock('../backend/fetchFromAPI', () => ({}));
jest.mock('../platform/app', () => ({ platformDB: () => ({}) }));
jest.mock('../platform/database');
jest.mock('../platform/permissions', () => ({
  ...jest.requireActual('../platform/permissionResult'),
  platformCheckMsgPermission: jest.fn(),
}));

test('the push token is written only when something about it is new', async () => {
  const account = { userId: 'ada', token: 'phone', acceptedNotifications: true } as UserAccount;
  jest.mocked(platformCheckMsgPermission).mockResolvedValue('granted');
  await updateDeviceToken(account, 'phone');
  expect(platformDocUpdate).not.toHaveBeenCalled();

  await updateDeviceToken(account, 'new phone');
  jest.mocked(platformCheckMsgPermission).mockResolvedValue('denied');
  await updateDeviceToken(account, 'phone');
  expect(jest.mocked(platformDocUpdate).mock.calls.map(([, fields]) => fields)).toEqual([
    { token: 'new phone', acceptedNotifications: true },
    { token: 'phone', acceptedNotifications: false },
  ]);
});
