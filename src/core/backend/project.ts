import { isLocalMode, localServices, settings } from '../config/settings';
import { authPersistence } from '../platform/cloud/authPersistence';
import {
  platformAuth,
  platformGetApp,
  platformGetApps,
  platformInitializeApp,
  platformInitializeAuth,
  platformUseAuthEmulator,
} from '../platform/cloud/project';

/* Loading this file begins to restore the sign-in. It does without the much bigger database client. */

const { projectId, host, port } = localServices;

/** The local services take any key. */
const localConfiguration = { apiKey: 'local', projectId, storageBucket: settings.buckets.default };

export const isFirstLoad = platformGetApps().length === 0;

export const app = isFirstLoad
  ? platformInitializeApp(isLocalMode ? localConfiguration : settings.firebase)
  : platformGetApp();

if (isFirstLoad) {
  const auth = platformInitializeAuth(app, authPersistence);
  if (isLocalMode) platformUseAuthEmulator(auth, host, port);
}

export const authFB = platformAuth(app);
