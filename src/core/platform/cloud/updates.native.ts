import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

/** Whether there is a newer version than the one that runs. Development builds have none. */
export async function checkForUpdate(): Promise<boolean> {
  if (!Updates.isEnabled) return false;
  return (await Updates.checkForUpdateAsync()).isAvailable;
}

/** Fetches it; true when it is new. It runs from the next start on. */
export const fetchUpdate = async (): Promise<boolean> => (await Updates.fetchUpdateAsync()).isNew;

/** Starts the app anew, in the version that was fetched. Where updates are off, only Expo itself can. */
export const reloadApp = () => (Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync());
