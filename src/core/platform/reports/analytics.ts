import { isLocalMode } from '@/core/config/settings';
import { type AnalyticsClient, analyticsLoaders, type Properties } from './analyticsClients';
import { reportLocally } from './localReports';

type Service = keyof typeof analyticsLoaders;

const localClient = (service: Service): AnalyticsClient => ({
  track: (name, properties) => reportLocally({ service, call: 'track', name, properties }),
  identify: (uid) => reportLocally({ service, call: 'identify', uid }),
  setProfile: (properties) => reportLocally({ service, call: 'setProfile', properties }),
});

/** The loader of the service, of its stand-in on this machine, or of nothing. */
function loaderOf(service: Service) {
  const standIn = isLocalMode ? async () => localClient(service) : undefined;
  return analyticsLoaders[service] ?? standIn;
}

/**
 * Nothing is loaded or sent before the learner has accepted the legal terms. What comes earlier
 * waits in memory and goes out then.
 */
function createSender(service: Service) {
  const load = loaderOf(service);
  const warn = (error: unknown) => console.warn(`A report to ${service} failed.`, error);
  let switchOn = () => {};
  const client = new Promise<void>((resolve) => {
    switchOn = resolve;
  })
    .then(() => load?.())
    .catch(warn);

  return {
    isConfigured: load !== undefined,
    /** Tells whether the service has loaded, or isn't in use. */
    switchOn: async () => {
      switchOn();
      return !load || Boolean(await client);
    },
    send: (call: (client: AnalyticsClient) => void) => {
      if (load) client.then((loaded) => loaded && call(loaded)).catch(warn);
    },
  };
}

const mixpanel = createSender('mixpanel');
const firebase = createSender('firebase');
const meta = createSender('meta');

export const platformEnableMixpanel = mixpanel.switchOn;
export const platformEnableFirebaseAnalytics = firebase.switchOn;
export const platformInitMeta = meta.switchOn;

/** The services keep the user's id on the device. */
export function platformForgetAnalyticsUser() {
  for (const service of [mixpanel, firebase, meta]) service.send((client) => client.forget?.());
}

export const platformMxTrack = (name: string, properties?: Properties) =>
  mixpanel.send((client) => client.track(name, properties));

export const platformMxIdentify = (uid: string) => mixpanel.send((client) => client.identify(uid));

/** The profile of the current user; nothing when the service isn't in use. */
export function platformMxPeople() {
  if (!mixpanel.isConfigured) return null;
  return {
    set: (properties: Properties) => mixpanel.send((client) => client.setProfile(properties)),
  };
}

export const platformFirebaseLogEvent = (name: string, properties?: Properties) =>
  firebase.send((client) => client.track(name, properties));

export const platformSetFirebaseAnalyticsUserId = (uid: string) =>
  firebase.send((client) => client.identify(uid));

export const platformSetFirebaseAnalyticsUserProperties = (properties: Record<string, string>) =>
  firebase.send((client) => client.setProfile(properties));

export const platformMetaLogEvent = (name: string, properties?: Properties) =>
  meta.send((client) => client.track(name, properties));

export const platformMetaSetUserId = (uid: string) => meta.send((client) => client.identify(uid));
