import { isInBuild } from '@/core/config/nativeServices';
import { settings } from '@/core/config/settings';
import type { AnalyticsClient, Properties } from './analyticsClients';

async function loadMixpanel(): Promise<AnalyticsClient> {
  const { Mixpanel } = await import('mixpanel-react-native');
  const mixpanel = new Mixpanel(settings.mixpanelToken, false, false);
  await mixpanel.init();
  return {
    track: (name, properties) => mixpanel.track(name, properties),
    identify: (uid) => mixpanel.identify(uid),
    forget: () => mixpanel.reset(),
    setProfile: (properties) => mixpanel.getPeople().set(properties),
  };
}

/** The client for browsers counts nothing on phones, so they have one of their own. */
async function loadFirebase(): Promise<AnalyticsClient> {
  const library = await import('@react-native-firebase/analytics');
  const analytics = library.getAnalytics();
  return {
    track: (name, properties) => library.logEvent(analytics, name, properties),
    identify: (uid) => library.setUserId(analytics, uid),
    forget: () => library.setUserId(analytics, null),
    setProfile: (properties) =>
      library.setUserProperties(analytics, properties as Record<string, string>),
    collect: (isAllowed) => library.setAnalyticsCollectionEnabled(analytics, isAllowed),
  };
}

/** Meta takes texts and numbers only. */
const toMetaProperties = (properties: Properties = {}) =>
  Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [
      name,
      typeof value === 'number' ? value : String(value),
    ]),
  );

async function loadMeta(): Promise<AnalyticsClient> {
  const { AppEventsLogger, Settings } = await import('react-native-fbsdk-next');
  Settings.setAppID(settings.metaAppId);
  Settings.initializeSDK();
  return {
    track: (name, properties) => AppEventsLogger.logEvent(name, toMetaProperties(properties)),
    identify: (uid) => AppEventsLogger.setUserID(uid),
    forget: () => AppEventsLogger.setUserID(null),
    setProfile: () => {},
    collect: (isAllowed) => Settings.setAutoLogAppEventsEnabled(isAllowed),
  };
}

export const analyticsLoaders = {
  mixpanel: settings.mixpanelToken ? loadMixpanel : undefined,
  firebase: isInBuild('firebase') ? loadFirebase : undefined,
  meta: isInBuild('meta') ? loadMeta : undefined,
};
