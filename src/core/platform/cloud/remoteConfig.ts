import { isLocalMode, localServices } from '@/core/config/settings';
import { getNumber, getString, set } from '@/core/storage/keyValueStore';
import { isJsonString } from '@/core/utils/text';
import { fetchProjectValues } from './projectValues';

/** A setting that the makers change from outside, in the forms that callers ask for. */
type ConfigValue = {
  asString: () => string;
  asBoolean: () => boolean;
  asNumber: () => number;
  getSource: () => 'default' | 'remote';
};

type Values = Record<string, string>;

/** Fetched values wait here for the next start. */
const FETCHED_KEY = 'remoteConfigFetched';
const FETCHED_AT_KEY = 'remoteConfigFetchedAt';
const ACTIVE_KEY = 'remoteConfigActive';

const TEST_INTERVAL = 60 * 1000;
const NORMAL_INTERVAL = 12 * 60 * 60 * 1000;

let fetchInterval = NORMAL_INTERVAL;
let defaults: Values = {};

const toTexts = (values: object): Values =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]));

async function fetchFromLocalServices(): Promise<Values> {
  const response = await fetch(`http://${localServices.host}:${localServices.port}/remoteConfig`);
  if (!response.ok) throw new Error(`The remote configuration answers ${response.status}.`);
  return toTexts(await response.json());
}

/** A stored entry that is spoilt counts as none: the next fetch replaces it. */
function readValues(key: string): Values {
  const text = getString(key) ?? '';
  const stored: unknown = isJsonString(text) && JSON.parse(text);
  return stored && typeof stored === 'object' && !Array.isArray(stored) ? toTexts(stored) : {};
}

/** The short interval lets every start fetch; the normal one asks the service twice a day. */
export async function platformConfigSetFetchIntervalToTest(isTest: boolean) {
  fetchInterval = isTest ? TEST_INTERVAL : NORMAL_INTERVAL;
}

export async function platformConfigFetch() {
  const age = Math.abs(Date.now() - (getNumber(FETCHED_AT_KEY) ?? 0));
  if (!isLocalMode && age < fetchInterval) return;
  const values = await (isLocalMode ? fetchFromLocalServices() : fetchProjectValues());
  set(FETCHED_KEY, JSON.stringify(values));
  set(FETCHED_AT_KEY, Date.now());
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
  const active = readValues(ACTIVE_KEY);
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
