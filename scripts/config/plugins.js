const {
  IOSConfig,
  withAppDelegate,
  withEntitlementsPlist,
  withInfoPlist,
  withPlugins,
  withPodfile,
  withProjectBuildGradle,
  withSettingsGradle,
  withXcodeProject,
} = require('expo/config-plugins');
const microphoneTexts = require('./microphoneTexts.json');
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

/** Puts lines before the first place that reads so, unless they are there already. */
const insert = (lines, start) => (config) => {
  const file = config.modResults;
  if (file.contents.includes(lines)) return config;
  if (!file.contents.includes(start)) throw new Error(`${file.path} has no "${start}".`);
  file.contents = file.contents.replace(start, () => lines + start);
  return config;
};

/**
 * Firebase's Swift code needs frameworks, and Expo's modules are static. The library accepts that
 * only when it takes Firebase from CocoaPods in place of Swift's package manager. Its own plugin
 * would only add the start to what Expo does, and finds no place for that in an app with scenes.
 */
function withFirebase(config) {
  return withPlugins(config, [
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    [withPodfile, insert('$RNFirebaseDisableSPM = true\n', 'prepare_react_native_project!')],
    [withAppDelegate, insert('import FirebaseCore\n', 'import React\n')],
    [withAppDelegate, insert('FirebaseApp.configure()\n    ', 'return super.application(')],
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

/**
 * React Native makes a module when the app's code asks for it. The link that starts an iPhone's app
 * is answered before that, and only Branch's module keeps the answer: so it is there from the start.
 */
const branchModule = `let branch = RNBranch()

  @objc(extraModulesForBridge:)
  func extraModules(for bridge: RCTBridge?) -> [RNBranch] {
    [branch]
  }

  `;

/**
 * Branch's library writes into its class `BuildConfig`, which Android makes only for those that ask for
 * it. Asked when the library begins to describe itself: once it has, it is too late.
 */
const branchBuildConfig = `subprojects { library ->
  if (library.name == 'react-native-branch') {
    library.pluginManager.withPlugin('com.android.library') {
      library.android.buildFeatures.buildConfig = true
    }
  }
}

`;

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
    [withProjectBuildGradle, insert(branchBuildConfig, 'apply plugin: "expo-root-project"')],
    [withAppDelegate, insert('import RNBranch\n', 'import React\n')],
    [withAppDelegate, insert(branchModule, '// Extension point for config-plugins')],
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

/**
 * An iPhone asks for the microphone in its own language. Expo's setting `locales` would write the
 * texts to Android's project as well, which has no such question.
 */
function withMicrophoneTexts(config) {
  const key = 'NSMicrophoneUsageDescription';
  const locales = Object.fromEntries(
    Object.entries(microphoneTexts).map(([language, text]) => [language, { [key]: text }]),
  );
  const inEnglish = withInfoPlist(config, (changed) => {
    changed.modResults[key] = microphoneTexts.en;
    return changed;
  });
  return withXcodeProject(inEnglish, async (changed) => {
    const { modRequest, modResults: project } = changed;
    const { projectRoot } = modRequest;
    await IOSConfig.Locales.setLocalesAsync({ locales }, { projectRoot, project });
    return changed;
  });
}

module.exports = { withEntitlement, withMicrophoneTexts, withNativeServices };
