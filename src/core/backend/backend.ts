import { firebaseStorageBuckets } from '../config/dataNames';
import { isLocalMode, localServices, settings } from '../config/settings';
import {
  platformAuth,
  platformDB,
  platformEmailAuthProvider,
  platformGetApp,
  platformGetApps,
  platformGoogeAuthProvider,
  platformInitializeApp,
  platformInitializeAuth,
  platformStorage,
  platformUseAuthEmulator,
  platformUseFirestoreEmulator,
  platformUseStorageEmulator,
} from '../platform/cloud/app';
import { authPersistence } from '../platform/cloud/authPersistence';
import { getTabHost } from './tabHost';

const { projectId } = localServices;

/** The local services take any key. */
const localConfiguration = { apiKey: 'local', projectId, storageBucket: settings.buckets.default };

const isFirstLoad = platformGetApps().length === 0;

const app = isFirstLoad
  ? platformInitializeApp(isLocalMode ? localConfiguration : settings.firebase)
  : platformGetApp();

if (isFirstLoad) platformInitializeAuth(app, authPersistence);

export const authFB = platformAuth(app);
export const db = platformDB();

const bucketHandle = (name: string) => platformStorage(app, `gs://${name}`);

/** The cloud's file buckets by their names, which are in `firebaseStorageBuckets`. */
export const storageDict = {
  [firebaseStorageBuckets.default]: platformStorage(),
  [firebaseStorageBuckets.chatTTS]: bucketHandle(firebaseStorageBuckets.chatTTS),
  [firebaseStorageBuckets.generatedImages]: bucketHandle(firebaseStorageBuckets.generatedImages),
  [firebaseStorageBuckets.transcripts]: bucketHandle(firebaseStorageBuckets.transcripts),
};

if (isFirstLoad && isLocalMode) {
  const { host, port } = localServices;
  platformUseAuthEmulator(authFB, host, port);
  platformUseFirestoreEmulator(db, getTabHost(host), port);
  for (const bucket of Object.values(storageDict)) platformUseStorageEmulator(bucket, host, port);
}

export const googleAuthProvider = platformGoogeAuthProvider();
export const emailAuthProvider = platformEmailAuthProvider();
