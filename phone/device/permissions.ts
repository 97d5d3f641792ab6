/*
 * Keeps the rights that the played microphone and messaging modules share, and on Android lets
 * React Native's own permission calls read and grant them.
 */
import { type Permission, Platform } from 'react-native';
import { isAndroid } from './nativeModules';

/** Nothing is allowed until the app asks; then the learner says yes. */
export const permissions = { microphone: false, notifications: false };

/**
 * Whatever isn't the microphone's permission counts as the one for notifications.
 */
const nameOf = (permission: Permission) =>
  permission === 'android.permission.RECORD_AUDIO' ? 'microphone' : 'notifications';

if (isAndroid) {
  Object.defineProperty(Platform, 'Version', { value: 36 });
  const system = require('react-native').PermissionsAndroid;
  system.check = async (permission: Permission) => permissions[nameOf(permission)];
  system.request = async (permission: Permission) => {
    permissions[nameOf(permission)] = true;
    return 'granted';
  };
}
