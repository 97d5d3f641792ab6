/**
 * What a deployment decides. The values come from `.env` (see `.env.example`) and are written into
 * the build, so each has to be read by its full name.
 */
export const settings = {
  firebase: {
    apiKey: process.env.EXPO_PUBLIC_FIREBASE_API_KEY ?? '',
    authDomain: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN ?? '',
    projectId: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID ?? '',
    storageBucket: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET ?? '',
    messagingSenderId: process.env.EXPO_PUBLIC_FIREBASE_MESSAGING_SENDER_ID ?? '',
    appId: process.env.EXPO_PUBLIC_FIREBASE_APP_ID ?? '',
    measurementId: process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID ?? '',
    databaseURL: process.env.EXPO_PUBLIC_FIREBASE_DATABASE_URL ?? '',
  },
  /** Region of the backend's functions. */
  backendRegion: process.env.EXPO_PUBLIC_BACKEND_REGION ?? 'europe-west1',
  /** Address of the backend's functions, ending in "/". */
  backendUrl: process.env.EXPO_PUBLIC_BACKEND_URL ?? '',
  /** A build for the makers: short chats, the development API, the development chats. */
  isDevelopment: process.env.EXPO_PUBLIC_DEVELOPMENT === 'true',
};

/** Without a Firebase project the app talks to the services on this machine. */
export const isLocalMode = settings.firebase.projectId === '';

type LocalPorts = { services: number; backend: number };

/** Put into the page by whoever serves a finished web build beside services on other ports. */
const portsOfPage = (globalThis as { talvoraLocalPorts?: LocalPorts }).talvoraLocalPorts;

/** Where the local services listen. Phones need the address of the machine in their network. */
export const localServices = {
  host: process.env.EXPO_PUBLIC_LOCAL_HOST ?? 'localhost',
  projectId: 'talvora-local',
  port: portsOfPage?.services ?? Number(process.env.EXPO_PUBLIC_LOCAL_SERVICES_PORT ?? 8082),
  backendPort: portsOfPage?.backend ?? Number(process.env.EXPO_PUBLIC_LOCAL_BACKEND_PORT ?? 5003),
};
