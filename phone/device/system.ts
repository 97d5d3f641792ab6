import { AppState, BackHandler, Linking, Share } from 'react-native';
import app from '~/app.json';
import { identityToken } from '../outside/cloud';
import { moveAudio } from './audio';
import { isAndroid, playExpoModule, playModule } from './nativeModules';

/* What the system does for the app, and the small modules that lead there. */

/** Android draws from edge to edge; its bar with three buttons is 48 points high. */
export const insets = isAndroid
  ? { top: 24, bottom: 48, left: 0, right: 0 }
  : { top: 47, bottom: 34, left: 0, right: 0 };

export const system = {
  volume: 0.5,
  /** Pages and other apps that were opened. */
  opened: [] as string[],
  /** Texts and files that the share sheet was given. */
  shared: [] as string[],
  reviewPrompts: 0,
  restarts: 0,
};

/** Stands in for an `addEventListener` that nobody would ever call back. */
function listenersOf(owner: object) {
  const listeners: ((event?: unknown) => unknown)[] = [];
  const addEventListener = (_name: string, listener: (typeof listeners)[number]) => {
    listeners.push(listener);
    return {
      remove: () =>
        listeners.includes(listener) && listeners.splice(listeners.indexOf(listener), 1),
    };
  };
  Object.assign(owner, { addEventListener });
  return () => [...listeners];
}

const backListeners = listenersOf(BackHandler);
const linkListeners = listenersOf(Linking);
const stateListeners = listenersOf(AppState);
Object.assign(AppState, { currentState: 'active' });

/** The learner goes to another app, or comes back. */
export function showApp(isInSight: boolean) {
  moveAudio(isInSight);
  AppState.currentState = isInSight ? 'active' : 'background';
  for (const listener of stateListeners()) listener(AppState.currentState);
}

/** Android's back button. False when nobody takes the press, so that the app is left. */
export const pressBack = () =>
  backListeners()
    .reverse()
    .some((listener) => listener());

// The one mail app of this iPhone is Apple's.
Linking.canOpenURL = async (address) => /^(https?|message):/.test(address);
Linking.openURL = async (address) => void system.opened.push(address);
if (isAndroid) playModule('Email', { open: async () => system.opened.push('message://') });

playModule('VolumeManager', { getVolume: async () => ({ volume: system.volume }) });
playModule('VolumeManagerSilentListener', {});
playExpoModule('ExpoApplication', { nativeApplicationVersion: app.expo.version });
playExpoModule('ExpoStoreReview', {
  isAvailableAsync: async () => true,
  async requestReview() {
    system.reviewPrompts += 1;
  },
});

// Android's share sheet drops an address that isn't part of the message.
Share.share = async ({ message, url }) => {
  system.shared.push([message, !isAndroid && url].filter(Boolean).join(' '));
  return { action: 'sharedAction', activityType: undefined };
};
playExpoModule('ExpoSharing', {
  async shareAsync(address: string) {
    const { File } = require('expo-file-system');
    if (!address.startsWith('file://') || !new File(address).exists) {
      throw new Error(`${address} is no file of this phone.`);
    }
    system.shared.push(address);
  },
});

/** Google's page, on which the learner picks their account at once. */
function answerOfGoogle(page: string) {
  const query = new URL(page).searchParams;
  const answer = { code: query.get('code_challenge') ?? '', state: query.get('state') ?? '' };
  return `${query.get('redirect_uri')}?${new URLSearchParams(answer)}`;
}

// Android has no window for signing in: there the browser calls the app back with a link.
playExpoModule('ExpoWebBrowser', {
  warmUpAsync: async () => ({}),
  coolDownAsync: async () => ({}),
  async openBrowserAsync(page: string) {
    if (!/^https?:/.test(page)) throw new Error('The browser opens only web pages.');
    system.opened.push(page);
    if (page.startsWith('https://accounts.google.com/')) {
      setTimeout(() => {
        for (const listener of linkListeners()) listener({ url: answerOfGoogle(page) });
      });
    }
    return { type: isAndroid ? 'opened' : 'cancel' };
  },
  ...(!isAndroid && {
    openAuthSessionAsync: async (page: string) => ({ type: 'success', url: answerOfGoogle(page) }),
  }),
});

if (!isAndroid) {
  playExpoModule('ExpoAppleAuthentication', {
    isAvailableAsync: async () => true,
    requestAsync: async ({ nonce }: { nonce: string }) => ({
      user: 'ada',
      authorizationCode: 'code',
      identityToken: await identityToken('apple.com', nonce),
      fullName: { givenName: 'Ada', familyName: null },
    }),
  });
}

playExpoModule('ExpoUpdates', { isEnabled: false });

/** Makes the app one that finds an update. Gives the function that ends the download. */
export function offerUpdate() {
  let finish = () => {};
  const download = new Promise((resolve) => {
    finish = () => resolve({ isNew: true, manifestString: '{}' });
  });
  playExpoModule('ExpoUpdates', {
    isEnabled: true,
    shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: true,
    checkForUpdateAsync: async () => ({ isAvailable: true, manifestString: '{}' }),
    fetchUpdateAsync: () => download,
    async reload() {
      system.restarts += 1;
    },
  });
  return finish;
}
