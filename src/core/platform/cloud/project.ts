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
  getAuth,
  initializeAuth,
  type Persistence,
} from 'firebase/auth';

/** The handles of the backend project and its sign-in. `core/backend/project` sets them up once. */
export const platformGetApps = (): FirebaseApp[] => getApps();

export const platformGetApp = (): FirebaseApp => getApp();

export function platformInitializeApp(configuration: FirebaseOptions): FirebaseApp {
  // The library's optional usage report makes the sign-in wait for a database on the device.
  _components.delete('heartbeat');
  return initializeApp(configuration);
}

export const platformInitializeAuth = (app: FirebaseApp, persistence: Persistence[]): Auth =>
  initializeAuth(app, { persistence });

export const platformAuth = (app?: FirebaseApp): Auth => getAuth(app);

export const platformUseAuthEmulator = (auth: Auth, host: string, port: number) =>
  connectAuthEmulator(auth, `http://${host}:${port}`, { disableWarnings: true });
