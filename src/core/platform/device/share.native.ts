import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { SharedText } from './share';

export const canShareFiles = (): Promise<boolean> => isAvailableAsync();

/** Fetches a file into the app's documents, and gives its address there. */
export async function downloadFile(address: string, fileName: string): Promise<string> {
  // The name comes from outside and must not lead to another folder.
  const target = new File(Paths.document, fileName.replace(/[/\\]/g, '-'));
  return (await File.downloadFileAsync(address, target, { idempotent: true })).uri;
}

/** Opens the share sheet for a file of this device. */
export const shareFile = (fileAddress: string): Promise<void> => shareAsync(fileAddress);

export async function shareText({ title, message, url, tintColor }: SharedText): Promise<void> {
  await Share.share({ title, message, url }, { dialogTitle: title, subject: title, tintColor });
}
