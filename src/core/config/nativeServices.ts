import Constants from 'expo-constants';
import { Platform } from 'react-native';

type NativeService = 'firebase' | 'meta' | 'branch';

/**
 * Whether this phone app holds the native part of a service. The table in
 * `scripts/config/nativeServices.js` decides, and `app.config.js` writes its answer into the app.
 */
export function isInBuild(service: NativeService): boolean {
  const services: NativeService[] =
    Constants.expoConfig?.extra?.nativeServices?.[Platform.OS] ?? [];
  return services.includes(service);
}
