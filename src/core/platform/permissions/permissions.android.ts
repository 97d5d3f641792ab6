import { getRecordingPermissionsAsync } from 'expo-audio';
import { type Permission, PermissionsAndroid, Platform, type Rationale } from 'react-native';
import { hasPushMessages } from '../cloud/messaging';
import { type PermissionState, permissionResult } from './permissionResult';

export { permissionResult } from './permissionResult';

async function ask(permission: Permission, whenBlocked: PermissionState, rationale?: Rationale) {
  const answer = await PermissionsAndroid.request(permission, rationale);
  if (answer === 'granted') return permissionResult.GRANTED;
  return answer === 'denied' ? permissionResult.DENIED : whenBlocked;
}

export async function platformCheckMicPermission(): Promise<PermissionState> {
  const { granted, canAskAgain } = await getRecordingPermissionsAsync();
  if (granted) return permissionResult.GRANTED;
  return canAskAgain ? permissionResult.DENIED : 'blocked';
}

/** The system shows the texts when the learner has refused before. */
export const platformAskMicPermission = (
  title: string,
  message: string,
  accept: string,
  decline: string,
): Promise<PermissionState> =>
  ask('android.permission.RECORD_AUDIO', 'blocked', {
    title,
    message,
    buttonPositive: accept,
    buttonNegative: decline,
  });

/** Before Android 13 every app may show notifications. */
const mustAsk = () => Number(Platform.Version) >= 33;

/** A build without push messages has none that could be allowed. */
export async function platformCheckMsgPermission(): Promise<PermissionState> {
  if (!hasPushMessages) return permissionResult.UNAVAILABLE;
  if (!mustAsk()) return permissionResult.GRANTED;
  const granted = await PermissionsAndroid.check('android.permission.POST_NOTIFICATIONS');
  return granted ? permissionResult.GRANTED : permissionResult.DENIED;
}

export async function platformAskMsgPermission(): Promise<PermissionState> {
  if (!hasPushMessages) return permissionResult.UNAVAILABLE;
  if (!mustAsk()) return permissionResult.GRANTED;
  return ask('android.permission.POST_NOTIFICATIONS', permissionResult.UNAVAILABLE);
}
