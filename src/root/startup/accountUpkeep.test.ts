import { platformDocUpdate } from '@/core/platform/cloud/database';
import { platformCheckMsgPermission } from '@/core/platform/permissions/permissions';
import { updateDeviceToken } from './accountUpkeep';

jest.mock('@/accounts/tracking/senders', () => ({}));
jest.mock('@/accounts/record/userAccountWriters', () => ({}));
jest.mock('@/core/backend/backend', () => ({}));
jest.mock('@/core/backend/fetchFromAPI', () => ({}));
jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/core/platform/cloud/database');
jest.mock('@/core/platform/permissions/permissions', () => ({
  ...jest.requireActual('@/core/platform/permissions/permissionResult'),
  platformCheckMsgPermission: jest.fn(),
}));

const stored = () => jest.mocked(platformDocUpdate).mock.calls.map(([, fields]) => fields);
beforeEach(() => jest.mocked(platformDocUpdate).mockClear());

test('a phone stores its token once, and again when its token, permission or learner changes', async () => {
  jest.mocked(platformCheckMsgPermission).mockResolvedValue('granted');
  await updateDeviceToken('ada', 'phone');
  await updateDeviceToken('ada', 'phone');
  await updateDeviceToken('ada', 'new');
  jest.mocked(platformCheckMsgPermission).mockResolvedValue('denied');
  await updateDeviceToken('ada', 'new');
  await updateDeviceToken('eve', 'new');
  expect(stored()).toEqual([
    { token: 'phone', acceptedNotifications: true },
    { token: 'new', acceptedNotifications: true },
    { token: 'new', acceptedNotifications: false },
    { token: 'new', acceptedNotifications: false },
  ]);
});

test('a refused token is tried again when the learner comes back, until it is stored', async () => {
  jest.mocked(platformCheckMsgPermission).mockResolvedValue('granted');
  jest.mocked(platformDocUpdate).mockRejectedValueOnce(new Error('refused'));
  await expect(updateDeviceToken('max', 'phone')).rejects.toThrow('refused');
  await updateDeviceToken('max', 'phone');
  expect(stored()).toHaveLength(1);
  await updateDeviceToken('max', 'phone', true);
  await updateDeviceToken('max', 'phone', true);
  expect(stored()).toHaveLength(2);
});
