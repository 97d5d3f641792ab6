import { NativeModules, Platform } from 'react-native';

export const isAndroid = Platform.OS === 'android';

const played = new Map<string, object>();

// The presets answer with stand-ins that accept everything; ours go first.
const core = require('expo-modules-core');
for (const way of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const ofPreset = core[way];
  core[way] = (name: string) => played.get(name) ?? ofPreset(name);
}

/** Plays the native side of one of Expo's packages. The package's own JavaScript runs. */
export function playExpoModule(name: string, members: object) {
  played.set(name, Object.assign(new core.NativeModule(), members));
}

/** The same for any other library. */
export function playModule(name: string, members: object) {
  NativeModules[name] = { addListener() {}, removeListeners() {}, ...members };
}
