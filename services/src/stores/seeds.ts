import app from '~/app.json' with { type: 'json' };
import type { Records } from './records.ts';

const { version } = app.expo;
const LEGAL_TEXTS_CHANGED = Date.UTC(2024, 0, 1) / 1000;
const developmentApi = { enabled: false, versionNumber: version };

/** The documents that are there before anybody signs up, by path. */
const seeds = {
  'settings/appVersionTest': {
    appVersionAndroid: version,
    appVersionIOS: version,
    apiDevVersion: { ios: developmentApi, android: developmentApi },
  },
  'settings/forceEasUpdate': { versionNumbers: [] },
  'settings/legalTimestamps': {
    PRIVACY_POLICY_MODIFIED: LEGAL_TEXTS_CHANGED,
    TERMS_OF_SERVICE_MODIFIED: LEGAL_TEXTS_CHANGED,
  },
  'settings/misc': { degradedPerformance: false },
  'remoteConfig/values': { title: 'Talvora' },
  'affiliates/FRIEND': { id: 'friends-of-talvora' },
};

/** Writes the documents that are missing; changed ones stay as they are. */
export function plantSeeds(records: Records): void {
  for (const [path, data] of Object.entries(seeds)) {
    if (!records.get(path)) records.write({ set: path, data });
  }
}
