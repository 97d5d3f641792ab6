import type { FirebaseApp } from 'firebase/app';
import { EmailAuthProvider, GoogleAuthProvider } from 'firebase/auth';
import {
  connectFirestoreEmulator,
  type Firestore,
  getFirestore,
  initializeFirestore,
} from 'firebase/firestore';
import { connectStorageEmulator, type FirebaseStorage, getStorage } from 'firebase/storage';

/** The handles of the project's documents and files. `core/backend/backend` sets them up once. */
export function platformInitializeDB(app: FirebaseApp): Firestore {
  // A field without a value is left out, as it would be in JSON.
  return initializeFirestore(app, { ignoreUndefinedProperties: true });
}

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

export const platformUseStorageEmulator = (bucket: FirebaseStorage, host: string, port: number) =>
  connectStorageEmulator(bucket, host, port);
