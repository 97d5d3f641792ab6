/** The states that callers tell apart. */
export const permissionResult = {
  GRANTED: 'granted',
  DENIED: 'denied',
  /** No microphone; for push messages: only the device's settings can allow them now. */
  UNAVAILABLE: 'unavailable',
} as const;

export type PermissionState =
  | (typeof permissionResult)[keyof typeof permissionResult]
  /** Refused earlier: the system doesn't ask again. */
  | 'blocked'
  /** The device or another program holds the microphone. */
  | 'source_denied'
  /** The system denies the microphone to the browser itself. */
  | 'systemd_denied';
