/*
 * Generates the native projects with Expo's prebuild, once for each entry of `builds`, and
 * compares the generated files with the services that entry should have. Each suite copies the app
 * to a temporary folder with the entry's settings, fills the copy in `before`, lets its tests read
 * it and removes it in `after`. The expectations come from tables: `builds` says which services
 * belong on which system, and `signsOf` which texts give each of them away. The tests at the end
 * cover settings that have to stop a command with a telling message.
 */
import assert from 'node:assert/strict';
import { exec } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { after, before, describe, test } from 'node:test';
import { promisify } from 'node:util';
import { linkedParts, unmetNeeds } from './linking';
import { copyProject, type Project, type System } from './project';

/* Writes the Android and iOS projects for several `.env` files and reads them. Nothing is compiled. */

const realProject = {
  EXPO_PUBLIC_FIREBASE_PROJECT_ID: 'made-up',
  EXPO_PUBLIC_FIREBASE_API_KEY: 'key',
  EXPO_PUBLIC_FIREBASE_APP_ID: '1:1:web:1',
  EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET: 'files',
  EXPO_PUBLIC_BUCKET_IMAGES: 'images',
  EXPO_PUBLIC_BUCKET_TRANSCRIPTS: 'transcripts',
  EXPO_PUBLIC_BUCKET_SPEECH: 'speech',
  EXPO_PUBLIC_WEB_ADDRESS: 'https://talvora.example',
};
/**
 * Names the file for iOS alone, so the same Firebase project has to yield Firebase on iOS and none
 * on Android.
 */
const firebaseOnIos = { ...realProject, GOOGLE_SERVICES_IOS: './GoogleService-Info.plist' };
const everyService = {
  ...firebaseOnIos,
  GOOGLE_SERVICES_ANDROID: './google-services.json',
  EXPO_PUBLIC_ANDROID_PACKAGE: 'example.other',
  EXPO_PUBLIC_META_APP_ID: '123',
  META_CLIENT_TOKEN: 'token',
  EXPO_PUBLIC_BRANCH_KEY: 'key_live_1',
  EXPO_PUBLIC_BRANCH_DOMAIN: 'made-up.app.link',
  UPDATES_URL: 'https://updates.talvora.example',
};

const services = ['firebase', 'meta', 'branch'] as const;
type Service = (typeof services)[number];
/**
 * The mapped part adds the keys `android` and `ios`, each with the services expected there, so a
 * build that forgets a system does not type-check.
 */
type Build = { name: string; settings: Record<string, string> } & Record<System, Service[]>;

const builds: Build[] = [
  { name: 'without settings', settings: {}, android: [], ios: [] },
  {
    name: "with Firebase's file for iOS only",
    settings: firebaseOnIos,
    android: [],
    ios: ['firebase'],
  },
  {
    name: 'with every service',
    settings: everyService,
    android: [...services],
    ios: [...services],
  },
];

/**
 * Tried against the package names of the linked parts; one match is enough for a service to count
 * as linked.
 */
const packagesOf = { firebase: /firebase/, meta: /fbsdk/, branch: /branch/ };

const manifest = 'android/app/src/main/AndroidManifest.xml';
const info = 'ios/Talvora/Info.plist';
const supporting = 'ios/Talvora/Supporting';
const entitlements = 'ios/Talvora/Talvora.entitlements';
const appDelegate = 'ios/Talvora/AppDelegate.swift';
const xcodeProject = 'ios/Talvora.xcodeproj/project.pbxproj';

/**
 * Keeps the names without a `.ts` ending. They serve below as prefixes of the folders generated
 * for iOS.
 */
const locales = readdirSync(join(__dirname, '../../src/i18n/locales')).filter(
  (name) => !name.endsWith('.ts'),
);

/** What the projects hold with a service, and only with it. */
const signsOf: Record<System, Record<Service, [file: string, text: string][]>> = {
  android: {
    firebase: [
      ['android/app/build.gradle', 'com.google.gms.google-services'],
      [manifest, 'android.permission.POST_NOTIFICATIONS'],
    ],
    meta: [[manifest, 'com.facebook.sdk.ApplicationId']],
    branch: [
      ['android/build.gradle', 'library.android.buildFeatures.buildConfig = true'],
      [manifest, 'io.branch.sdk.BranchKey'],
      [manifest, 'android:autoVerify="true"'],
      [manifest, 'android:scheme="https" android:host="made-up.app.link"'],
    ],
  },
  ios: {
    firebase: [
      [appDelegate, 'FirebaseApp.configure()'],
      [entitlements, 'aps-environment'],
      // The library stops at static frameworks unless this line stands before them.
      ['ios/Podfile.properties.json', '"ios.useFrameworks": "static"'],
      ['ios/Podfile', '$RNFirebaseDisableSPM = true'],
    ],
    meta: [[info, 'FacebookAppID']],
    branch: [
      [info, 'branch_key'],
      [appDelegate, 'extraModulesForBridge:'],
      [entitlements, 'applinks:made-up.app.link'],
    ],
  },
};

for (const build of builds) {
  describe(build.name, () => {
    let project: Project;
    // Looks for a plain substring, not a pattern. With `expected` false the text must be absent,
    // yet the file must still exist, since reading a missing one throws.
    const holds = (file: string, text: string, expected = true) =>
      assert.equal(project.read(file).includes(text), expected, `"${text}" in ${file}`);

    before(async () => {
      // Assigned before prebuild runs, so that `after` can still remove the folder when prebuild
      // fails.
      project = copyProject(build.settings);
      await project.expo('prebuild', '--no-install');
    });
    after(() => project.remove());

    for (const system of ['android', 'ios'] as const) {
      test(`${system} links its services and sets them up, and nothing lacks what it needs`, async () => {
        const parts = await linkedParts(project, system);
        // Comparing with an empty list, not just its length, makes a failure print the needs that
        // are unmet.
        assert.deepEqual(unmetNeeds(project, system, parts), []);
        for (const service of services) {
          // Both directions are checked. For the build with Firebase's file for iOS only,
          // `isWanted` is false on Android: no linked package may match /firebase/, and
          // `build.gradle` must not mention the Google services plugin. On iOS the same loop
          // demands the package and all four signs.
          const isWanted = build[system].includes(service);
          const isLinked = parts.some(({ packageName }) => packagesOf[service].test(packageName));
          assert.equal(isLinked, isWanted, `${service} is linked`);
          for (const [file, text] of signsOf[system][service]) holds(file, text, isWanted);
        }
        // It would start Meta's library with the app, before the terms are accepted.
        assert.ok(!parts.some(({ name }) => name === 'ExpoAdapterFBSDKNext'));
      });
    }

    test("the app's code is told the same", async () => {
      const { extra } = JSON.parse(await project.expo('config', '--type', 'public', '--json'));
      // The order of the lists counts as well: with every service the app must report firebase,
      // meta, branch, as in `services`.
      assert.deepEqual(extra.nativeServices, { android: build.android, ios: build.ios });
    });

    test("Google's prompt finds its way back; Apple's needs a real project", () => {
      // With every service this is `example.other`; the other builds set no package and fall back
      // to the app's own.
      const androidPackage = build.settings.EXPO_PUBLIC_ANDROID_PACKAGE ?? 'app.talvora';
      holds(manifest, `android:scheme="${androidPackage}"`);
      holds(manifest, 'android:scheme="talvora"');
      // Goes by the presence of the key, so the build without settings must have an entitlements
      // file that does not mention Apple's sign-in.
      holds(entitlements, 'applesignin', 'EXPO_PUBLIC_FIREBASE_PROJECT_ID' in build.settings);
    });

    test('an iPhone starts it by a scene, which passes on the links that arrive there', () => {
      // The three belong together: Info.plist names the class, the Xcode project compiles its
      // file, and the file declares it.
      holds(info, '$(PRODUCT_MODULE_NAME).SceneDelegate');
      holds(xcodeProject, 'SceneDelegate.swift in Sources');
      holds('ios/Talvora/SceneDelegate.swift', 'class SceneDelegate: ExpoAppSceneDelegate');
    });

    test('it starts with its own picture and faces, fits tablets and asks only for what it uses', () => {
      const files = [
        'android/app/src/main/res/drawable-xhdpi/splashscreen_logo.png',
        'android/app/src/main/res/drawable-night-xhdpi/splashscreen_logo.png',
        'ios/Talvora/Images.xcassets/SplashScreenLogo.imageset/image.png',
        'ios/Talvora/Images.xcassets/SplashScreenLogo.imageset/dark_image.png',
        'android/app/src/main/assets/fonts/Inter-Regular.ttf',
      ];
      for (const file of files) assert.ok(existsSync(project.path(file)), file);
      holds(info, '<string>Inter-Regular.ttf</string>');
      // Apple's numbers for the device families: 1 is the iPhone, 2 the iPad.
      holds(xcodeProject, 'TARGETED_DEVICE_FAMILY = "1,2"');
      holds(manifest, 'android.permission.RECORD_AUDIO');
      holds(manifest, 'FOREGROUND_SERVICE', false);
      holds(info, 'UIBackgroundModes', false);
      holds(info, 'NSUserTrackingUsageDescription', false);
    });

    test('Apple reads what it asks for, and an iPhone asks in each language of the app', () => {
      const answers = {
        NSPhotoLibraryUsageDescription: "<string>Talvora doesn't use your photos",
        NSMotionUsageDescription: "<string>Talvora doesn't use your motion",
        NSMicrophoneUsageDescription: '<string>.*order a coffee.*Microsoft Azure',
        ITSAppUsesNonExemptEncryption: '<false/>',
      };
      // The answers are pieces of a pattern. `\s*` bridges the line break between key and value,
      // while `.*` stays within one line, so the microphone text must name the coffee and then
      // Azure on the same line.
      for (const [key, answer] of Object.entries(answers))
        assert.match(project.read(info), new RegExp(`<key>${key}</key>\\s*${answer}`));

      const texts = readdirSync(project.path(supporting));
      for (const locale of locales) {
        // Apple names the script as well: "zh-Hans".
        const folder = texts.find((name) => name.startsWith(locale));
        assert.ok(folder, `scripts/config/microphoneTexts.json lacks "${locale}"`);
        holds(`${supporting}/${folder}/InfoPlist.strings`, 'Microsoft Azure');
        // A file on disk is not enough: the Xcode project has to refer to it to bundle it.
        holds(xcodeProject, `${folder}/InfoPlist.strings`);
      }
    });
  });
}

test('a build with incomplete settings stops and names what is missing', async (t) => {
  // Overrides one key of an otherwise complete set, so the message has to single out that key.
  const project = copyProject({ ...realProject, EXPO_PUBLIC_BUCKET_IMAGES: '' });
  // `remove` can be handed over bare because it closes over its folder and uses no `this`. It runs
  // even if the assertion fails.
  t.after(project.remove);
  // Node puts what a failed command wrote to stderr into the error's message, which is what the
  // pattern is tried on.
  await assert.rejects(project.expo('config'), /also needs EXPO_PUBLIC_BUCKET_IMAGES\./);
});

test("a build in Expo's cloud stops without settings, since it gets no .env", async (t) => {
  // The flag reaches Expo through the copy's `.env`, as `copyProject` passes on only a few
  // variables of the process.
  const project = copyProject({ EAS_BUILD: 'true' });
  t.after(project.remove);
  await assert.rejects(project.expo('config'), /No settings have reached the cloud/);
});

test('a deployment without a project stops before anything is published', async () => {
  // Unlike the tests above, this one runs in the checkout itself, with the very command that
  // `firebase.json` gives for the time before a deployment.
  const cwd = join(__dirname, '..', '..');
  const { hosting } = JSON.parse(readFileSync(join(cwd, 'firebase.json'), 'utf8'));
  // An empty setting also stands against the one in `.env`.
  const env = { ...process.env, EXPO_PUBLIC_FIREBASE_PROJECT_ID: '' };
  await assert.rejects(promisify(exec)(hosting.predeploy, { cwd, env }), /no Firebase project/);
});
