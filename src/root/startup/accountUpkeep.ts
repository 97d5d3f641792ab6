import { Platform } from 'react-native';
import { updateLastOpenedUserAccount } from '@/accounts/record/userAccountWriters';
import { loopsUserUpdate } from '@/accounts/tracking/senders';
import { accountDocument } from '@/core/backend/accountDocument';
import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { authFB } from '@/core/backend/backend';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { platformDocUpdate } from '@/core/platform/cloud/database';
import {
  permissionResult,
  platformCheckMsgPermission,
} from '@/core/platform/permissions/permissions';
import type { AuthUser, UserAccount } from '@/core/records/account';

/** Notes that the learner opened the app, with what the newsletter service knows of them. */
export async function recordStart(user: AuthUser, userAccount: UserAccount): Promise<void> {
  try {
    if (userAccount.loops?.deletedFromLoops) await loopsUserUpdate(user, userAccount);
    const answer = await fetchFromAPI(fullApiRoutes.GET_LOOPS_SUBSCRIPTION_STATUS, {
      method: 'GET',
      user,
    });
    const { subscribed } = await answer.json();
    if (authFB.currentUser?.uid !== user.uid) return; // a learner who has left can't write any more
    await updateLastOpenedUserAccount(user, Platform.OS, userAccount, subscribed);
  } catch (error) {
    console.error('The start could not be recorded', error);
  }
}

/** What this phone has last written since the app started. */
let lastWrite = { state: '', wasRefused: false };

/**
 * Stores where push messages reach this phone, once for each learner, token and permission. What
 * another phone of theirs writes afterwards stays, or the two would overwrite each other without end.
 * A refused write is repeated only when the caller says so: the refusal itself changes the record,
 * which would lead here again at once.
 */
export async function updateDeviceToken(
  uid: string,
  token: string,
  mayRepeat = false,
): Promise<void> {
  const permission = await platformCheckMsgPermission();
  const acceptedNotifications = permission === permissionResult.GRANTED;
  const state = [uid, token, acceptedNotifications].join();
  if (state === lastWrite.state && !(mayRepeat && lastWrite.wasRefused)) return;
  const write = { state, wasRefused: false };
  lastWrite = write;
  try {
    await platformDocUpdate(accountDocument(uid), { token, acceptedNotifications });
  } catch (error) {
    write.wasRefused = true;
    throw error;
  }
}
