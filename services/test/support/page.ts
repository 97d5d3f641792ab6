// The page under test: the unchanged client library, put where the tests can reach it.
import * as app from 'firebase/app';
import * as auth from 'firebase/auth';
import * as firestore from 'firebase/firestore';
import * as lite from 'firebase/firestore/lite';
import * as storage from 'firebase/storage';

const config = {
  apiKey: 'local',
  projectId: 'talvora-local',
  storageBucket: 'talvora-local',
  appId: '1:1:web:1',
};

interface ClientOptions {
  port: number;
  name?: string;
  host?: string;
  settings?: firestore.FirestoreSettings;
}

/** A new client: its own app, database, sign-in and files, all on the given port. */
function connect({ port, name, host = 'localhost', settings = {} }: ClientOptions) {
  const instance = app.initializeApp(config, name);
  const db = firestore.initializeFirestore(instance, settings);
  firestore.connectFirestoreEmulator(db, host, port);
  const persistence =
    'localStorage' in globalThis ? auth.browserLocalPersistence : auth.inMemoryPersistence;
  const session = auth.initializeAuth(instance, { persistence });
  auth.connectAuthEmulator(session, `http://${host}:${port}`, { disableWarnings: true });
  const files = storage.getStorage(instance);
  storage.connectStorageEmulator(files, host, port);
  return { app: instance, db, auth: session, files };
}

/** How a call ended: "done", or the code of its error. */
const outcome = (call: Promise<unknown>): Promise<string> =>
  call.then(
    () => 'done',
    (error) => error.code ?? String(error),
  );

export const tools = { ...firestore, ...auth, storage, lite, app, connect, outcome };
export type Tools = typeof tools;

declare global {
  interface Window {
    fb: Tools;
    client: ReturnType<typeof connect>;
    /** What listeners have seen. */
    log: unknown[];
  }
}
if ('document' in globalThis) window.fb = tools;
