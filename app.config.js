const { checkSettings } = require('./scripts/config/checkSettings');
const { isInBuild, servicesOf } = require('./scripts/config/nativeServices');
const {
  withEntitlement,
  withMicrophoneTexts,
  withNativeServices,
} = require('./scripts/config/plugins');

const { env } = process;

/** Completes app.json with what `.env` says about phone builds. */
module.exports = ({ config }) => {
  checkSettings();
  const androidPackage = env.EXPO_PUBLIC_ANDROID_PACKAGE || config.android.package;
  // Only a paid team may sign an app that has this right, and the local services do without it.
  const appleSignIn = {
    name: 'com.apple.developer.applesignin',
    value: env.EXPO_PUBLIC_FIREBASE_PROJECT_ID ? ['Default'] : undefined,
  };
  return {
    ...config,
    runtimeVersion: { policy: 'appVersion' },
    updates: env.UPDATES_URL ? { url: env.UPDATES_URL } : undefined,
    extra: {
      ...config.extra,
      nativeServices: { android: servicesOf('android'), ios: servicesOf('ios') },
    },
    ios: {
      ...config.ios,
      bundleIdentifier: env.EXPO_PUBLIC_IOS_BUNDLE_ID || config.ios.bundleIdentifier,
      googleServicesFile: isInBuild('firebase', 'ios') ? env.GOOGLE_SERVICES_IOS : undefined,
    },
    android: {
      ...config.android,
      package: androidPackage,
      googleServicesFile: isInBuild('firebase', 'android')
        ? env.GOOGLE_SERVICES_ANDROID
        : undefined,
      permissions: isInBuild('firebase', 'android')
        ? ['android.permission.POST_NOTIFICATIONS']
        : [],
      // Google's prompt returns to an address that begins with the package's name.
      intentFilters: [
        { action: 'VIEW', category: ['BROWSABLE', 'DEFAULT'], data: [{ scheme: androidPackage }] },
      ],
    },
    // Of the plugins that change the same file, the first in the list has the last word.
    plugins: [
      [withEntitlement, appleSignIn],
      withMicrophoneTexts,
      ...config.plugins,
      withNativeServices,
    ],
  };
};
