import { DeviceEventEmitter } from 'react-native';
import { isAndroid, playModule } from './nativeModules';
import { permissions } from './permissions';

/* The native parts that only an app with accounts at their services holds. */

/** The phone's address for messages. Once deleted, the next request for one gives another. */
export const pushToken = () => `token-${numberOfTokens}-of-this-phone`;
let numberOfTokens = 1;

/** What each library has been told: who the learner is, and the names of events. */
export const told = { firebase: [] as string[], meta: [] as string[] };

export function linkLibraries() {
  playFirebase();
  playMeta();
  playBranch();
}

/** The library passes on only the events that somebody has asked for. */
const wantedEvents = new Set<string>();

/** The learner taps a notification while the app is in the background. */
export function openNotification(message: { data: object; notification: object }) {
  const event = 'messaging_notification_opened';
  if (wantedEvents.has(event)) DeviceEventEmitter.emit(`rnfb_${event}`, message);
}

function playFirebase() {
  const app = { appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } };
  playModule('NativeRNFBTurboApp', {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [app], FIREBASE_RAW_JSON: '{}' }),
    eventsNotifyReady() {},
    eventsAddListener: (event: string) => wantedEvents.add(event),
    eventsRemoveListener() {},
  });
  playModule('NativeRNFBTurboUtils', { getConstants: () => ({}) });

  const status = async () => (permissions.notifications ? 1 : -1);
  playModule('NativeRNFBTurboMessaging', {
    getToken: async () => pushToken(),
    async deleteToken() {
      numberOfTokens += 1;
    },
    getInitialNotification: async () => null,
    hasPermission: status,
    requestPermission() {
      permissions.notifications = true;
      return status();
    },
  });

  let isCollecting = false;
  playModule('NativeRNFBTurboAnalytics', {
    async setAnalyticsCollectionEnabled(isEnabled: boolean) {
      isCollecting = isEnabled;
    },
    logEvent: async (name: string) => isCollecting && told.firebase.push(name),
    setUserId: async (uid: string) => told.firebase.push(uid),
    setUserProperties: async () => {},
  });
}

function playMeta() {
  let isStarted = false;
  playModule('FBSettings', {
    setAppID() {},
    setAutoLogAppEventsEnabled() {},
    initializeSDK() {
      isStarted = true;
    },
  });
  playModule('FBAppEventsLogger', {
    getConstants: () => ({ AppEvents: {}, AppEventParams: {} }),
    setUserID: (uid: string) => told.meta.push(uid),
    logEvent(name: string) {
      if (!isStarted) throw new Error("Meta's library has not been started.");
      told.meta.push(name);
    },
  });
  for (const name of ['FBAccessToken', 'FBSDKAEMReporter']) playModule(name, {});
}

const LINK_OPENED = 'RNBranch.initSessionSuccess';

/** The learner taps a link of the link service while the app runs. */
export function openLink(uri: string, data: object) {
  const params = { ...data, '+clicked_branch_link': true };
  DeviceEventEmitter.emit(LINK_OPENED, { error: null, uri, params });
}

function playBranch() {
  const withoutLink = { error: null, uri: null, params: { '+clicked_branch_link': false } };
  playModule('RNBranch', {
    INIT_SESSION_START: 'RNBranch.initSessionStart',
    INIT_SESSION_SUCCESS: LINK_OPENED,
    INIT_SESSION_ERROR: 'RNBranch.initSessionError',
    redeemInitSessionResult: async () => withoutLink,
    notifyNativeToInit() {},
  });
  if (!isAndroid) playModule('RNBranchEventEmitter', {});
}
