const { load } = require('@expo/env');

load(__dirname, { silent: true });

/**
 * These native parts need an account at their service to build or to start. Without its setting a
 * phone build doesn't hold them.
 */
const settingOf = {
  '@react-native-firebase/app': 'GOOGLE_SERVICES_ANDROID',
  '@react-native-firebase/analytics': 'GOOGLE_SERVICES_ANDROID',
  '@react-native-firebase/messaging': 'GOOGLE_SERVICES_ANDROID',
  'react-native-fbsdk-next': 'EXPO_PUBLIC_META_APP_ID',
  'react-native-branch': 'EXPO_PUBLIC_BRANCH_KEY',
};

const leftOut = Object.keys(settingOf).filter((name) => !process.env[settingOf[name]]);

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
