import {
  platformConfigActivate,
  platformConfigFetch,
  platformConfigGetAll,
  platformConfigSetDefaults,
  platformConfigSetFetchIntervalToTest,
} from '../platform/cloud/remoteConfig';
import type { RemoteConfigValues } from '../state/appAtoms';
import { isDevelopment } from './flags';

/** In force until values have been fetched and activated. */
const defaults = { title: 'Kelbrin' };

type StoredValue = {
  asString: () => string;
  asBoolean: () => boolean;
  asNumber: () => number;
  getSource: () => string;
};

function convert(value: StoredValue) {
  const text = value.asString();
  if (text === 'true' || text === 'false') return value.asBoolean();
  return Number.isNaN(Number(text)) ? text : value.asNumber();
}

/** Makes the values of the last fetch current and hands them over. */
export async function activateRemoteConfig(setValues: (values: RemoteConfigValues) => void) {
  await platformConfigSetDefaults(defaults);
  const hasChanged = await platformConfigActivate();
  const stored: Record<string, StoredValue> = await platformConfigGetAll();
  const values = Object.fromEntries(
    Object.entries(stored).map(([key, value]) => [key, convert(value)]),
  );
  if (isDevelopment()) console.log('Remote configuration', { hasChanged, values });
  setValues(values);
}

/** Fetches new values; they count from the next start on. */
export async function fetchRemoteConfig() {
  await platformConfigSetFetchIntervalToTest(true);
  await platformConfigFetch();
}
