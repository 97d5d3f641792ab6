import { openBrowserAsync } from 'expo-web-browser';

/** Opens a web page over the app. */
export async function openAddress(address: string): Promise<void> {
  await openBrowserAsync(address);
}
