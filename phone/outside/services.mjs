import app from '~/app.json' with { type: 'json' };
import { openStores } from '~/services/src/stores/stores.ts';

// The local services, at a time when the makers force this version of the app to take an update.
const { records, close } = openStores(process.env.DATA_FILE, () => {});
records.write({ set: 'settings/forceEasUpdate', data: { versionNumbers: [app.expo.version] } });
close();

await import('~/services/src/main.ts');
