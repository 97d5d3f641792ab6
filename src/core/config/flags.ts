import { settings } from './settings';

/** A build for the makers: short chats, the development API. Unlike local mode, it is off by default. */
export const isDevelopment = () => settings.isDevelopment;

/** True when the app reaches the development deployment of the backend. */
export const isDevelopmentBackend = () => settings.isDevelopment;

/** A build that an automated test of the phone app drives; scripted messages then carry test ids. */
export const isDetox = process.env.EXPO_PUBLIC_DETOX === 'true';

/** Flags that change while the app runs and that no screen has to redraw for. */
export const processFlags = {
  /** Use the development API and the development chats. The version check of phones may change it. */
  useDevApi: isDevelopment(),
  /** The hint about a low volume shows once per start. */
  canShowVolumeDisclaimer: true,
};
