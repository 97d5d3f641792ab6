// Replaces modules that lean on a phone's native code before the tests load them. Factories call
// `require` themselves because Babel lifts `jest.mock` above the imports.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Gestures ask for the animations' thread, which only a phone has.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));
// The map is made inside the factory, so a fresh module registry starts without texts. `?? null`
// turns a missing key into null.
jest.mock('expo-sqlite/kv-store', () => {
  const texts = new Map<string, string>();
  const Storage = {
    getItemSync: (key: string) => texts.get(key) ?? null,
    setItemSync: (key: string, text: string) => texts.set(key, text),
    removeItemSync: (key: string) => texts.delete(key),
    getAllKeysSync: () => [...texts.keys()],
  };
  return { __esModule: true, default: Storage };
});
jest.mock('react-native/Libraries/Modal/Modal', () => require('./modal'));
