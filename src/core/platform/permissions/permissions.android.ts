import { type Permission, PermissionsAndroid, Platform, type Rationale } from 'react-native';
import { hasPushMessages } from '../linksAndPush/messaging';
import { type PermissionState, permissionResult } from './permissionResult';

export { permissionResult } from './permissionResult';

const MICROPHONE = 'android.permission.RECORD_AUDIO';

async function ask(permission: Permission, whenBlocked: PermissionState, rationale?: Rationale) {
  const answer = await PermissionsAndroid.request(permission, rationale);
  if (answer === 'granted') return permissionResult.GRANTED;
  return answer === 'denied' ? permissionResult.DENIED : whenBlocked;
}

/** Whether the system would still ask is only known once it has been asked to. */
export async function platformCheckMicPermission(): Promise<PermissionState> {
  const isGranted = await PermissionsAndroid.check(MICROPHONE);
  return isGranted ? permissionResult.GRANTED : permissionResult.DENIED;
}

/** The system shows the texts when the learner has refused before. */
export const platformAskMicPermission = (
  title: string,
  message: string,
  accept: string,
  decline: string,
): Promise<PermissionState> =>
  ask(MICROPHONE, 'blocked', {
    title,
    message,
    buttonPositive: accept,
    buttonNegative: decline,
  });

/** Before Android 13 nobody is asked: notifications are on until the settings turn them off. */
const canAsk = () => Number(Platform.Version) >= 33;

/** A build without push messages has none that could be allowed. */
export async function platformCheckMsgPermission(): Promise<PermissionState> {
  if (!hasPushMessages) return permissionResult.UNAVAILABLE;
  const library = await import('@react-native-firebase/messaging');
  const status = await library.hasPermission(library.getMessaging());
  if (status === library.AuthorizationStatus.AUTHORIZED) return permissionResult.GRANTED;
  return canAsk() ? permissionResult.DENIED : permissionResult.UNAVAILABLE;
}

export async function platformAskMsgPermission(): Promise<PermissionState> {
  if (!hasPushMessages || !canAsk()) return platformCheckMsgPermission();
  return ask('android.permission.POST_NOTIFICATIONS', permissionResult.UNAVAILABLE);
}
