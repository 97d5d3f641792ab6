import { getLocales } from 'expo-localization';

export const getDeviceLocale = (): string => getLocales()[0]?.languageTag ?? 'en';
