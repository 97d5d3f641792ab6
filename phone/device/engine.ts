import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { Dimensions, TextInput } from 'react-native';
import '../outside/network';
import './audio';
import { playExpoModule } from './nativeModules';
import './system';
import './windows';

/* Makes jest's sandbox a phone, before anything of the app is loaded. */

const missingOnPhones: [object, string[]][] = [
  [globalThis, ['crypto']],
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Promise, ['withResolvers']],
  [Intl, ['Segmenter', 'PluralRules', 'DisplayNames', 'ListFormat', 'RelativeTimeFormat']],
];
for (const [owner, names] of missingOnPhones) {
  for (const name of names) Reflect.deleteProperty(owner, name);
}

Object.assign(globalThis, {
  navigator: { product: 'ReactNative' },
  self: globalThis,
  // The presets' frames follow each other without a pause, and their clock records every call.
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 50),
  performance: { now: Date.now },
});

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
Dimensions.set({ window: size, screen: size });
TextInput.prototype.setSelection = () => {};

playExpoModule('ExpoCrypto', {
  getRandomValues: (array: Uint8Array) => randomFillSync(array),
  randomUUID,
  digestStringAsync: async (kind: string, text: string, options: { encoding: 'hex' | 'base64' }) =>
    createHash(kind.replace('-', '')).update(text).digest(options.encoding),
});

// Storage and fonts are played as in the unit tests; the safe areas and the modals are real.
require('~/scripts/jest/setup');
jest.dontMock('react-native-safe-area-context');
jest.dontMock('react-native/Libraries/Modal/Modal');

jest.mock('expo-constants', () => ({
  ...jest.requireActual('expo-constants'),
  __esModule: true,
  default: {
    executionEnvironment: 'bare',
    get expoConfig() {
      const { servicesOf } = require('~/scripts/config/nativeServices');
      const nativeServices = { android: servicesOf('android'), ios: servicesOf('ios') };
      return { ...require('~/app.json').expo, extra: { nativeServices } };
    },
  },
}));
