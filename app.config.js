const { env } = process;

/** Phone libraries that want to be set up in the native projects, once their service has settings. */
function servicePlugins() {
  const plugins = [];
  if (env.GOOGLE_SERVICES_ANDROID) {
    plugins.push('@react-native-firebase/app', '@react-native-firebase/messaging', [
      'expo-build-properties',
      { ios: { useFrameworks: 'static' } },
    ]);
  }
  if (env.EXPO_PUBLIC_META_APP_ID) {
    const appID = env.EXPO_PUBLIC_META_APP_ID;
    plugins.push([
      'react-native-fbsdk-next',
      { appID, clientToken: env.META_CLIENT_TOKEN, displayName: 'Talvora', scheme: `fb${appID}` },
    ]);
  }
  if (env.EXPO_PUBLIC_BRANCH_KEY) {
    plugins.push([
      '@config-plugins/react-native-branch',
      { apiKey: env.EXPO_PUBLIC_BRANCH_KEY, iosAppDomain: env.EXPO_PUBLIC_BRANCH_DOMAIN },
    ]);
  }
  return plugins;
}

/** Completes app.json with what `.env` says about phone builds. */
module.exports = ({ config }) => ({
  ...config,
  runtimeVersion: { policy: 'appVersion' },
  updates: env.UPDATES_URL ? { url: env.UPDATES_URL } : undefined,
  ios: {
    ...config.ios,
    bundleIdentifier: env.EXPO_PUBLIC_IOS_BUNDLE_ID || config.ios.bundleIdentifier,
    googleServicesFile: env.GOOGLE_SERVICES_IOS || undefined,
  },
  android: {
    ...config.android,
    package: env.EXPO_PUBLIC_ANDROID_PACKAGE || config.android.package,
    googleServicesFile: env.GOOGLE_SERVICES_ANDROID || undefined,
  },
  plugins: [...config.plugins, ...servicePlugins()],
});
