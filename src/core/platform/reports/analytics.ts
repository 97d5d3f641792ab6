import { isLocalMode } from '@/core/config/settings';
import { type AnalyticsClient, analyticsLoaders, type Properties } from './analyticsClients';
import { reportLocally } from './localReports';

type Service = keyof typeof analyticsLoaders;
type Call = (client: AnalyticsClient) => unknown;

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
 * waits in memory and goes out then. This begins anew with each learner.
 */
function createSender(service: Service) {
  const load = loaderOf(service);
  const warn = (error: unknown) => console.warn(`A report to ${service} failed.`, error);
  let loading: Promise<void> | undefined;
  let client: AnalyticsClient | undefined;
  let isAllowed = false;
  /** What is still to be sent; nothing waits while the service listens, or where it can't be had. */
  let waiting: Call[] | undefined = load && [];

  function call(action: Call) {
    try {
      if (client) action(client);
    } catch (error) {
      warn(error);
    }
  }

  async function loadClient() {
    client = await load?.();
  }

  return {
    isConfigured: load !== undefined,
    send(action: Call) {
      if (waiting) waiting.push(action);
      else call(action);
    },
    /** Tells whether the service listens now, or isn't in use. */
    async switchOn() {
      if (!load) return true;
      isAllowed = true;
      loading ??= loadClient().catch(warn);
      await loading;
      if (isAllowed) await client?.collect?.(true);
      // The learner may have left meanwhile.
      if (!isAllowed) return false;
      const actions = waiting ?? [];
      waiting = undefined;
      actions.forEach(call);
      return client !== undefined;
    },
    /** The service keeps the learner's id on the device, and may report by itself. */
    switchOff() {
      if (!load) return;
      isAllowed = false;
      const forget: Call = (loaded) => loaded.forget?.();
      waiting = client ? [] : [forget];
      call(forget);
      call((loaded) => loaded.collect?.(false));
    },
  };
}

const mixpanel = createSender('mixpanel');
const firebase = createSender('firebase');
const meta = createSender('meta');

export const platformEnableMixpanel = mixpanel.switchOn;
export const platformEnableFirebaseAnalytics = firebase.switchOn;
export const platformInitMeta = meta.switchOn;

/** Ends the reports about a learner. The next one switches the services on again. */
export function platformForgetAnalyticsUser() {
  for (const service of [mixpanel, firebase, meta]) service.switchOff();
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
