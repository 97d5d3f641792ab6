import { firebaseStorageBuckets } from '../config/dataNames';
import { isLocalMode, localServices } from '../config/settings';
import {
  platformDB,
  platformEmailAuthProvider,
  platformGoogeAuthProvider,
  platformInitializeDB,
  platformStorage,
  platformUseFirestoreEmulator,
  platformUseStorageEmulator,
} from '../platform/cloud/app';
import { app, isFirstLoad } from './project';
import { getTabHost } from './tabHost';

if (isFirstLoad) platformInitializeDB(app);

export { authFB } from './project';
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
  platformUseFirestoreEmulator(db, getTabHost(host), port);
  for (const bucket of Object.values(storageDict)) platformUseStorageEmulator(bucket, host, port);
}

export const googleAuthProvider = platformGoogeAuthProvider();
export const emailAuthProvider = platformEmailAuthProvider();
