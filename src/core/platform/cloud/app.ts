import {
  // @ts-expect-error The library exports its list of parts, but leaves it out of its types.
  _components,
  type FirebaseApp,
  type FirebaseOptions,
  getApp,
  getApps,
  initializeApp,
} from 'firebase/app';
import {
  type Auth,
  connectAuthEmulator,
  EmailAuthProvider,
  GoogleAuthProvider,
  getAuth,
  initializeAuth,
  type Persistence,
} from 'firebase/auth';
import {
  connectFirestoreEmulator,
  type Firestore,
  getFirestore,
  initializeFirestore,
} from 'firebase/firestore';
import { connectStorageEmulator, type FirebaseStorage, getStorage } from 'firebase/storage';

/** The handles of the backend project. `core/backend/backend` sets them up once. */
export const platformGetApps = (): FirebaseApp[] => getApps();

export const platformGetApp = (): FirebaseApp => getApp();

export function platformInitializeApp(configuration: FirebaseOptions): FirebaseApp {
  // The library's optional usage report makes the sign-in wait for a database on the device.
  _components.delete('heartbeat');
  const app = initializeApp(configuration);
  // A field without a value is left out, as it would be in JSON.
  initializeFirestore(app, { ignoreUndefinedProperties: true });
  return app;
}

export const platformInitializeAuth = (app: FirebaseApp, persistence: Persistence[]): Auth =>
  initializeAuth(app, { persistence });

export const platformAuth = (app?: FirebaseApp): Auth => getAuth(app);

export const platformDB = (): Firestore => getFirestore();

export const platformStorage = (app?: FirebaseApp, address?: string): FirebaseStorage =>
  getStorage(app, address);

/** Google's provider. The credential offers its ID token under both names that callers read. */
export const platformGoogeAuthProvider = () => ({
  credential: (idToken: string) =>
    Object.assign(GoogleAuthProvider.credential(idToken), { idToken, token: idToken }),
});

export const platformEmailAuthProvider = () => ({
  credential: (email: string, password: string) => EmailAuthProvider.credential(email, password),
});

export const platformUseFirestoreEmulator = (db: Firestore, host: string, port: number) =>
  connectFirestoreEmulator(db, host, port);

export const platformUseAuthEmulator = (auth: Auth, host: string, port: number) =>
  connectAuthEmulator(auth, `http://${host}:${port}`, { disableWarnings: true });

export const platformUseStorageEmulator = (bucket: FirebaseStorage, host: string, port: number) =>
  connectStorageEmulator(bucket, host, port);
