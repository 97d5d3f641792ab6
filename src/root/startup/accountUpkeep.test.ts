import { platformDocUpdate } from '@/core/platform/cloud/database';
import { platformCheckMsgPermission } from '@/core/platform/permissions/permissions';
import type { UserAccount } from '@/core/records/account';
import { updateDeviceToken } from './accountUpkeep';

jest.mock('@/accounts/tracking/senders', () => ({}));
jest.mock('@/accounts/record/userAccountWriters', () => ({}));
jest.mock('@/core/backend/fetchFromAPI', () => ({}));
jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/core/platform/cloud/database');
jest.mock('@/core/platform/permissions/permissions', () => ({
  ...jest.requireActual('@/core/platform/permissions/permissionResult'),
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
