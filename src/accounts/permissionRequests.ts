import { acceptedWrite } from '@/core/backend/acceptedWrite';
import { accountDocument } from '@/core/backend/accountDocument';
import { APP_NAME } from '@/core/config/constants';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import { getPushToken } from '@/core/platform/linksAndPush/messaging';
import {
  permissionResult,
  platformAskMicPermission,
  platformAskMsgPermission,
} from '@/core/platform/permissions/permissions';
import type { TextLookup } from '@/i18n/text';

const DEFAULT_REMINDER_HOUR = 18;

/** Asks for the microphone unless it is known to be allowed. */
export async function onInputActionViewPress(t: TextLookup, micPermission: string | undefined) {
  if (micPermission === permissionResult.GRANTED) return permissionResult.GRANTED;
  const text = 'components.Modals.MicPermissionModal.';
  return platformAskMicPermission(
    t(text, 'title'),
    t(text, 'text2', { appName: APP_NAME }),
    t(text, 'buttonPositive'),
    t(text, 'buttonNegative'),
  );
}

/** Asks for notifications. Once they are allowed, the backend may send reminders to this device. */
export async function askMsgPermission(uid: string, shouldSetReminder = true) {
  const result = await platformAskMsgPermission();
  if (result === permissionResult.GRANTED) {
    await updateUserAcceptedNotifications(uid, shouldSetReminder);
  }
  return result;
}

async function updateUserAcceptedNotifications(uid: string, shouldSetReminder: boolean) {
  const token = await getPushToken(uid);
  const write = platformDocUpdate(accountDocument(uid), {
    acceptedNotifications: true,
    token,
    ...(shouldSetReminder && { remindersHour: DEFAULT_REMINDER_HOUR }),
  });
  await acceptedWrite(write);
}
