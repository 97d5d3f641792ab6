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
    /** No documents are kept on the device between two starts. */
    persistenceEnabled: false,
  },
  /** The buckets of the project's files. */
  buckets: {
    default: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET || 'talvora-local',
    generatedImages: process.env.EXPO_PUBLIC_BUCKET_IMAGES || 'talvora-local-images',
    transcripts: process.env.EXPO_PUBLIC_BUCKET_TRANSCRIPTS || 'talvora-local-transcripts',
    chatTTS: process.env.EXPO_PUBLIC_BUCKET_SPEECH || 'talvora-local-speech',
  },
  /** The folder with recordings for the tutorial, ending in "/"; without it, drawings show. */
  tutorialPicturesUrl: process.env.EXPO_PUBLIC_TUTORIAL_PICTURES_URL ?? '',
  /** Region of the backend's functions. */
  backendRegion: process.env.EXPO_PUBLIC_BACKEND_REGION || 'europe-west1',
  /** Address of the backend's functions, ending in "/". */
  backendUrl: process.env.EXPO_PUBLIC_BACKEND_URL ?? '',
  /** Where the web app is served, without a "/" at the end. */
  webAddress:
    process.env.EXPO_PUBLIC_WEB_ADDRESS || globalThis.location?.origin || 'http://localhost:8081',
  /** The domain that may read whether someone is signed in, such as "talvora.example". */
  webDomain: process.env.EXPO_PUBLIC_WEB_DOMAIN ?? '',
  /** Where learners who need help write to. */
  helpEmail: process.env.EXPO_PUBLIC_HELP_EMAIL || 'help@talvora.example',
  /** Where the web app hands a text to the messenger. */
  messengerShareAddress: process.env.EXPO_PUBLIC_MESSENGER_SHARE_ADDRESS || 'https://wa.me/',
  iosBundleId: process.env.EXPO_PUBLIC_IOS_BUNDLE_ID || 'app.talvora',
  androidPackage: process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'app.talvora',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? '',
  playStoreUrl: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? '',
  /** Domain of the links in the sign-in service's own mails; the project's usual one without it. */
  mailLinkDomain: process.env.EXPO_PUBLIC_MAIL_LINK_DOMAIN ?? '',
  googleClientIds: {
    ios: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS ?? '',
    android: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_ANDROID ?? '',
    web: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB ?? '',
  },
  /** Services that need an account of their own; each stays off while its setting is empty. */
  crashReporterDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  mixpanelToken: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN ?? '',
  metaAppId: process.env.EXPO_PUBLIC_META_APP_ID ?? '',
  metaPixelId: process.env.EXPO_PUBLIC_META_PIXEL_ID ?? '',
  metaPixelScript:
    process.env.EXPO_PUBLIC_META_PIXEL_SCRIPT || 'https://connect.facebook.net/en_US/fbevents.js',
  metaPixelAddress: process.env.EXPO_PUBLIC_META_PIXEL_ADDRESS || 'https://www.facebook.com/tr',
  branchKey: process.env.EXPO_PUBLIC_BRANCH_KEY ?? '',
  /** Host of the link service's links, such as "talvora.app.link". */
  branchDomain: process.env.EXPO_PUBLIC_BRANCH_DOMAIN ?? '',
  /** A build for the makers: short chats, the development API, the development chats. */
  isDevelopment: process.env.EXPO_PUBLIC_DEVELOPMENT === 'true',
};

/** Without a Firebase project the app talks to the services on this machine. */
export const isLocalMode = settings.firebase.projectId === '';

type LocalPorts = { services: number; backend: number };

/** Put into the page by whoever serves a finished web build beside services on other ports. */
const portsOfPage = (globalThis as { talvoraLocalPorts?: LocalPorts }).talvoraLocalPorts;

const developmentURL =
  process.env.EXPO_PUBLIC_LOCAL_HOST || globalThis.location?.hostname || 'localhost';

/** Where the local services listen: on the machine that served the page, unless one is named. */
export const localServices = {
  host: developmentURL,
  projectId: 'talvora-local',
  port: portsOfPage?.services ?? Number(process.env.EXPO_PUBLIC_LOCAL_SERVICES_PORT || 8082),
  backendPort: portsOfPage?.backend ?? Number(process.env.EXPO_PUBLIC_LOCAL_BACKEND_PORT || 5003),
};
