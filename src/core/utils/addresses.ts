import app from '~/app.json';
import { settings } from '../config/settings';

/** The parameters of an address's query; of two with one name, the later one. */
export const getQueryParams = (address: string): Record<string, string> =>
  Object.fromEntries(new URLSearchParams(address.split('#')[0]?.split('?')[1] ?? ''));

/** What links into the app begin with. */
export function getAppBaseUrl(isDevelopment: boolean, isPhone: boolean): string {
  if (isPhone) return `${app.expo.scheme}://`;
  return isDevelopment ? 'http://localhost:8081' : settings.webAddress;
}
