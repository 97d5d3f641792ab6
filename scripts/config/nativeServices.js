/**
 * Services whose native part doesn't build or start without an account there. A system's app holds
 * one when all its settings are given, and then with all its packages: an adapter never goes without
 * its library. Both kinds of autolinking, the plugins and the app's own code
 * (`src/core/config/nativeServices.ts`) follow this table.
 */
const nativeServices = {
  firebase: {
    packages: [
      '@react-native-firebase/app',
      '@react-native-firebase/analytics',
      '@react-native-firebase/messaging',
    ],
    android: ['EXPO_PUBLIC_FIREBASE_PROJECT_ID', 'GOOGLE_SERVICES_ANDROID'],
    ios: ['EXPO_PUBLIC_FIREBASE_PROJECT_ID', 'GOOGLE_SERVICES_IOS'],
  },
  meta: {
    packages: ['react-native-fbsdk-next'],
    android: ['EXPO_PUBLIC_META_APP_ID'],
    ios: ['EXPO_PUBLIC_META_APP_ID'],
  },
  branch: {
    packages: ['react-native-branch', '@config-plugins/react-native-branch'],
    android: ['EXPO_PUBLIC_BRANCH_KEY'],
    ios: ['EXPO_PUBLIC_BRANCH_KEY'],
  },
};

const systems = ['android', 'ios'];

const isInBuild = (service, system) =>
  nativeServices[service][system].every((setting) => process.env[setting]);

const servicesOf = (system) =>
  Object.keys(nativeServices).filter((service) => isInBuild(service, system));

const packagesLeftOut = (system) =>
  Object.keys(nativeServices)
    .filter((service) => !isInBuild(service, system))
    .flatMap((service) => nativeServices[service].packages);

/** Meta's would start the library with the app, and the app starts it once the terms are accepted. */
const adaptersLeftOut = (system) => [
  ...new Set([...packagesLeftOut(system), ...nativeServices.meta.packages]),
];

module.exports = { systems, isInBuild, servicesOf, packagesLeftOut, adaptersLeftOut };
