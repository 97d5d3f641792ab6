import AsyncStorage from '@react-native-async-storage/async-storage';
import * as firebaseAuth from 'firebase/auth';

/** The client has it in its build for phones, but not in its types. */
const { getReactNativePersistence } = firebaseAuth as typeof firebaseAuth & {
  getReactNativePersistence: (storage: typeof AsyncStorage) => firebaseAuth.Persistence;
};

export const authPersistence: firebaseAuth.Persistence[] = [
  getReactNativePersistence(AsyncStorage),
];
