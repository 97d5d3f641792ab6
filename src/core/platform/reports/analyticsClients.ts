import { isLocalMode, settings } from '@/core/config/settings';
import { withInstallations } from '../cloud/installations';
import { platformGetApp } from '../cloud/project';

export type Properties = Record<string, unknown>;

/** What the app asks of an analytics service. */
export type AnalyticsClient = {
  track: (name: string, properties?: Properties) => void;
  identify: (uid: string) => void;
  setProfile: (properties: Properties) => void;
  forget?: () => void;
  /** For services that also report by themselves. */
  collect?: (isAllowed: boolean) => unknown;
};

type Loader = () => Promise<AnalyticsClient>;

/** A service without its setting has no loader. The libraries are fetched when collection starts. */
type Loaders = { mixpanel?: Loader; firebase?: Loader; meta?: Loader };

async function loadMixpanel(): Promise<AnalyticsClient> {
  const { default: mixpanel } = await import('mixpanel-browser');
  mixpanel.init(settings.mixpanelToken, { persistence: 'localStorage' });
  return {
    track: (name, properties) => mixpanel.track(name, properties),
    identify: (uid) => mixpanel.identify(uid),
    forget: () => mixpanel.reset(),
    setProfile: (properties) => mixpanel.people.set(properties),
  };
}

async function loadFirebase(): Promise<AnalyticsClient> {
  const library = await withInstallations(import('firebase/analytics'));
  const analytics = library.getAnalytics(platformGetApp());
  return {
    track: (name, properties) => library.logEvent(analytics, name, properties),
    identify: (uid) => library.setUserId(analytics, uid),
    forget: () => library.setUserId(analytics, null),
    setProfile: (properties) => library.setUserProperties(analytics, properties),
    collect: (isAllowed) => library.setAnalyticsCollectionEnabled(analytics, isAllowed),
  };
}

type Pixel = (command: 'trackCustom', name: string, properties?: Properties) => void;

/** The pixel puts itself into the page and knows nothing of users or profiles. */
const loadMeta: Loader = async () => ({
  track: (name, properties) =>
    (globalThis as { fbq?: Pixel }).fbq?.('trackCustom', name, properties),
  identify: () => {},
  setProfile: () => {},
});

export const analyticsLoaders: Loaders = {
  mixpanel: settings.mixpanelToken ? loadMixpanel : undefined,
  firebase: settings.firebase.measurementId && !isLocalMode ? loadFirebase : undefined,
  meta: settings.metaPixelId ? loadMeta : undefined,
};
