import { type PermissionState, permissionResult } from './permissionResult';

export { permissionResult } from './permissionResult';

async function queryMicrophone(): Promise<string> {
  try {
    return (await navigator.permissions.query({ name: 'microphone' as PermissionName })).state;
  } catch {
    return 'prompt'; // some browsers only tell when asked for the microphone itself
  }
}

export async function platformCheckMicPermission(): Promise<PermissionState> {
  if (!navigator.mediaDevices) return permissionResult.UNAVAILABLE;
  const state = await queryMicrophone();
  return state === 'granted' ? permissionResult.GRANTED : permissionResult.DENIED;
}

/** The browser asks with its own words, so the texts for the prompt are not used here. */
export async function platformAskMicPermission(
  _title: string,
  _message: string,
  _accept: string,
  _decline: string,
): Promise<PermissionState> {
  if (!navigator.mediaDevices) return permissionResult.UNAVAILABLE;
  const before = await queryMicrophone();
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    for (const track of stream.getTracks()) track.stop();
    return permissionResult.GRANTED;
  } catch (error) {
    return stateOfRefusal(error, before === 'denied');
  }
}

function stateOfRefusal(error: unknown, wasDenied: boolean): PermissionState {
  const { name, message } = error as DOMException;
  if (name === 'NotFoundError') return permissionResult.UNAVAILABLE;
  if (name === 'NotReadableError') return 'source_denied';
  if (/system/i.test(message)) return 'systemd_denied';
  return wasDenied ? 'blocked' : permissionResult.DENIED;
}

/** The web app sends no push messages. */
export const platformCheckMsgPermission = async (): Promise<PermissionState> =>
  permissionResult.UNAVAILABLE;

export const platformAskMsgPermission = platformCheckMsgPermission;
