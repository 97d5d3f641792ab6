import { isLocalMode, localServices } from '@/core/config/settings';
import { getString, set } from '@/core/storage/keyValueStore';
import { platformGetApp } from './app';

/** A setting that the makers change from outside, in the forms that callers ask for. */
type ConfigValue = {
  asString: () => string;
  asBoolean: () => boolean;
  asNumber: () => number;
  getSource: () => 'default' | 'remote';
};

type Values = Record<string, string>;

/**
 * Fetched values wait here for the next start. The client itself forgets them on phones when the
 * app closes.
 */
const FETCHED_KEY = 'remoteConfigFetched';
const ACTIVE_KEY = 'remoteConfigActive';

const TEST_INTERVAL = 60 * 1000;
const NORMAL_INTERVAL = 12 * 60 * 60 * 1000;

let fetchInterval = NORMAL_INTERVAL;
let defaults: Values = {};

const toTexts = (values: Record<string, unknown>): Values =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]));

async function fetchFromLocalServices(): Promise<Values> {
  const response = await fetch(`http://${localServices.host}:${localServices.port}/remoteConfig`);
  if (!response.ok) throw new Error(`The remote configuration answers ${response.status}.`);
  return toTexts(await response.json());
}

async function fetchFromProject(): Promise<Values> {
  const library = await import('firebase/remote-config');
  const config = library.getRemoteConfig(platformGetApp());
  config.settings.minimumFetchIntervalMillis = fetchInterval;
  await library.fetchAndActivate(config);
  const entries = Object.entries(library.getAll(config));
  return Object.fromEntries(
    entries
      .filter(([, value]) => value.getSource() === 'remote')
      .map(([key, value]) => [key, value.asString()]),
  );
}

/** The short interval lets every start fetch; the normal one asks the service twice a day. */
export async function platformConfigSetFetchIntervalToTest(isTest: boolean) {
  fetchInterval = isTest ? TEST_INTERVAL : NORMAL_INTERVAL;
}

export async function platformConfigFetch() {
  const values = await (isLocalMode ? fetchFromLocalServices() : fetchFromProject());
  set(FETCHED_KEY, JSON.stringify(values));
}

export async function platformConfigSetDefaults(values: Record<string, unknown>) {
  defaults = toTexts(values);
}

/** Makes the values of the last fetch current; true when that changed them. */
export async function platformConfigActivate(): Promise<boolean> {
  const fetched = getString(FETCHED_KEY);
  if (!fetched || fetched === getString(ACTIVE_KEY)) return false;
  set(ACTIVE_KEY, fetched);
  return true;
}

export async function platformConfigGetAll(): Promise<Record<string, ConfigValue>> {
  const active: Values = JSON.parse(getString(ACTIVE_KEY) ?? '{}');
  return Object.fromEntries(
    Object.entries({ ...defaults, ...active }).map(([key, text]) => [
      key,
      {
        asString: () => text,
        asBoolean: () => ['1', 'true', 't', 'yes', 'y', 'on'].includes(text.toLowerCase()),
        asNumber: () => Number(text) || 0,
        getSource: () => (key in active ? 'remote' : 'default'),
      },
    ]),
  );
}
