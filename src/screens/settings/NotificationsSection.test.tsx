import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { askMsgPermission } from '@/accounts/permissionRequests';
import { updateUserAccount } from '@/core/backend/dataOperations';
import { permissionResult } from '@/core/platform/permissions/permissionResult';
import { platformCheckMsgPermission } from '@/core/platform/permissions/permissions';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { askedMsgPermissionsAtom } from '@/core/state/appAtoms';
import { t } from '@/i18n/text';
import { NotificationsSection } from './NotificationsSection';
import { formatHour, getReminderHours } from './reminderHours';

jest.mock('@/core/backend/dataOperations');
jest.mock('@/accounts/permissionRequests');
jest.mock('@/core/platform/permissions/permissions', () => ({
  ...jest.requireActual('@/core/platform/permissions/permissionResult'),
  platformCheckMsgPermission: jest.fn(),
}));

const user = { uid: 'ada' } as AuthUser;
const save = () => screen.getByRole('button', { name: 'Save settings' });
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => fireEvent.press(element));

function open(remindersHour: number | undefined, permission: 'GRANTED' | 'DENIED') {
  jest.mocked(platformCheckMsgPermission).mockResolvedValue(permissionResult[permission]);
  jest.mocked(askMsgPermission).mockResolvedValue(permissionResult[permission]);
  const account: UserAccount = { userId: 'ada', knownLanguage: 'enUS', remindersHour };
  render(<NotificationsSection user={user} account={account} />);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(updateUserAccount).mockResolvedValue();
  getDefaultStore().set(askedMsgPermissionsAtom, false);
});

test('a stored midnight counts as a choice; another hour is saved', async () => {
  open(0, 'GRANTED');
  expect(save()).toBeDisabled();
  await press(screen.getByText('12 am'));
  await press(screen.getByText('9 am'));
  await press(save());
  expect(updateUserAccount).toHaveBeenCalledWith({ remindersHour: 9 }, user);
  expect(screen.getByText('Saved!')).toBeTruthy();
});

test('an hour that is chosen while another one is being saved is still to be saved', async () => {
  open(0, 'GRANTED');
  await press(screen.getByText('12 am'));
  await press(screen.getByText('9 am'));
  let end = () => {};
  const write = new Promise<void>((resolve) => {
    end = resolve;
  });
  jest.mocked(updateUserAccount).mockReturnValueOnce(write);
  fireEvent.press(save());
  await press(screen.getByText('9 am'));
  await press(screen.getByText('10 am'));
  end();
  await act(() => new Promise<void>(setImmediate));
  expect(screen.queryByText('Saved!')).toBeNull();
  expect(save()).toBeEnabled();
});

test('without the permission nothing is stored, and the next choice tells how to give it', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  open(undefined, 'DENIED');
  await press(save());
  expect(updateUserAccount).not.toHaveBeenCalled();
  expect(screen.getByText(/^An error occur/)).toBeTruthy();

  await press(screen.getByText('6 pm'));
  await press(screen.getByText('9 am'));
  expect(screen.getByText('6 pm')).toBeTruthy();
  expect(screen.getByText(/^We need your consent/)).toBeTruthy();
});

test('the hours run from morning to morning, with a stored late one among them', () => {
  expect(getReminderHours().join()).toBe('9,10,11,12,13,14,15,16,17,18,19,20,21,0,1,2,3,4,5,6,7,8');
  expect(getReminderHours(23).slice(12, 15)).toEqual([21, 23, 0]);
  expect(formatHour(t, 12, 'enUS')).toBe('12 pm');
  expect(formatHour(t, 18, 'deDE')).toBe('18:00');
});
