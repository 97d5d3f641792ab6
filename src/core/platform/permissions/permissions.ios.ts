import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { hasPushMessages } from '../linksAndPush/messaging';
import { type PermissionState, permissionResult } from './permissionResult';

export { permissionResult } from './permissionResult';

type Answer = { granted: boolean; canAskAgain: boolean };

function stateOf({ granted, canAskAgain }: Answer): PermissionState {
  if (granted) return permissionResult.GRANTED;
  return canAskAgain ? permissionResult.DENIED : 'blocked';
}

export async function platformCheckMicPermission(): Promise<PermissionState> {
  return stateOf(await getRecordingPermissionsAsync());
}

/** The system shows the text of the app's manifest, so the texts for the prompt are not used here. */
export async function platformAskMicPermission(
  _title: string,
  _message: string,
  _accept: string,
  _decline: string,
): Promise<PermissionState> {
  return stateOf(await requestRecordingPermissionsAsync());
}

/** A build without push messages has none that could be allowed. */
async function notifications(action: 'hasPermission' | 'requestPermission') {
  if (!hasPushMessages) return permissionResult.UNAVAILABLE;
  const library = await import('@react-native-firebase/messaging');
  const status = await library[action](library.getMessaging());
  const { AUTHORIZED, PROVISIONAL, NOT_DETERMINED } = library.AuthorizationStatus;
  if (status === AUTHORIZED || status === PROVISIONAL) return permissionResult.GRANTED;
  return status === NOT_DETERMINED ? permissionResult.DENIED : permissionResult.UNAVAILABLE;
}

export const platformCheckMsgPermission = (): Promise<PermissionState> =>
  notifications('hasPermission');

export const platformAskMsgPermission = (): Promise<PermissionState> =>
  notifications('requestPermission');
