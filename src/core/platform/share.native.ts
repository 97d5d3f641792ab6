import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { SharedText } from './share';

export const canShareFiles = (): Promise<boolean> => isAvailableAsync();

/** Opens the share sheet for a file of this device. */
export const shareFile = (fileAddress: string): Promise<void> => shareAsync(fileAddress);

export async function shareText({ title, message, url, tintColor }: SharedText): Promise<void> {
  await Share.share({ title, message, url }, { dialogTitle: title, subject: title, tintColor });
}
