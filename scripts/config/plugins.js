const {
  withEntitlementsPlist,
  withPlugins,
  withPodfile,
  withSettingsGradle,
} = require('expo/config-plugins');
const { adaptersLeftOut, isInBuild, systems } = require('./nativeServices');

const { env } = process;

/** Each sets a service up in both native projects. */
const setUps = { firebase: withFirebase, meta: withMeta, branch: withBranch };

/** Sets up the services that the table names for each system, and leaves the others out. */
function withNativeServices(config) {
  return withPlugins(config, [
    withAdaptersLeftOut,
    ...Object.keys(setUps).map((service) => [withService, service]),
  ]);
}

/** A library's plugin always writes to both projects: a system that goes without is put back. */
function withService(config, service) {
  const without = systems.filter((system) => !isInBuild(service, system));
  if (without.length === systems.length) return config;
  const before = Object.fromEntries(without.map((system) => [system, { ...config.mods[system] }]));
  const changed = setUps[service](config);
  return { ...changed, mods: { ...changed.mods, ...before } };
}

/**
 * Expo links its own kind of modules apart from the others and doesn't read
 * `react-native.config.js` for them. The two project files are where it takes names to leave out.
 */
function withAdaptersLeftOut(config) {
  const list = (system) => JSON.stringify(adaptersLeftOut(system)).replaceAll('"', "'");
  const gradle = rewrite(
    /^(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/m,
    `expoAutolinking.exclude = ${list('android')}\nexpoAutolinking.useExpoModules()`,
  );
  const pods = rewrite(/use_expo_modules!.*/, `use_expo_modules!(exclude: ${list('ios')})`);
  return withPodfile(withSettingsGradle(config, gradle), pods);
}

const rewrite = (pattern, text) => (config) => {
  const file = config.modResults;
  if (!pattern.test(file.contents)) throw new Error(`${file.path} has no line like ${pattern}.`);
  file.contents = file.contents.replace(pattern, () => text);
  return config;
};

/**
 * Firebase's Swift code needs frameworks, and Expo's modules are static. The library accepts that
 * only when it takes Firebase from CocoaPods in place of Swift's package manager. Its own pods
 * include React's headers, which a framework can't, so they stay plain libraries.
 */
function withFirebase(config) {
  const forceStaticLinking = ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'];
  const fromCocoaPods = rewrite(
    /^(\$RNFirebaseDisableSPM = .*\n)?prepare_react_native_project!/m,
    '$RNFirebaseDisableSPM = true\nprepare_react_native_project!',
  );
  return withPlugins(config, [
    '@react-native-firebase/app',
    ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking } }],
    [withPodfile, fromCocoaPods],
    // Xcode turns it into "production" when it signs the app for the store.
    [withEntitlement, { name: 'aps-environment', value: 'development' }],
  ]);
}

function withMeta(config) {
  const appID = env.EXPO_PUBLIC_META_APP_ID;
  const account = { appID, clientToken: env.META_CLIENT_TOKEN, scheme: `fb${appID}` };
  // The app starts the library, and has it report by itself, once the learner has accepted the terms.
  const untilThen = { isAutoInitEnabled: false, autoLogAppEventsEnabled: false };
  return withPlugins(config, [
    // The app never asks an iPhone's owner to be followed across apps.
    [
      'react-native-fbsdk-next',
      { ...account, ...untilThen, displayName: config.name, iosUserTrackingPermission: false },
    ],
  ]);
}

function withBranch(config) {
  const domain = env.EXPO_PUBLIC_BRANCH_DOMAIN;
  // The service's own pages open the app through a twin of the domain.
  const twin = domain.replace(/\.((test-)?app\.link)$/, '-alternate.$1');
  const hosts = [...new Set([domain, twin])];
  config.android.intentFilters.push({
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: hosts.map((host) => ({ scheme: 'https', host })),
  });
  config.ios.associatedDomains = hosts.map((host) => `applinks:${host}`);
  return withPlugins(config, [
    [
      '@config-plugins/react-native-branch',
      { apiKey: env.EXPO_PUBLIC_BRANCH_KEY, iosAppDomain: domain, iosUniversalLinkDomains: hosts },
    ],
  ]);
}

/** Gives the iOS app a right; without a value it takes away one that a library has asked for. */
function withEntitlement(config, { name, value }) {
  return withEntitlementsPlist(config, (changed) => {
    if (value) changed.modResults[name] = value;
    else delete changed.modResults[name];
    return changed;
  });
}

module.exports = { withEntitlement, withNativeServices };
