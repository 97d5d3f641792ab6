export type SharedText = { title: string; message: string; url?: string; tintColor?: string };

/* Computers have no share sheet worth the name: the web app copies links instead. */

export const canShareFiles = async (): Promise<boolean> => false;

export async function downloadFile(_address: string, _fileName: string): Promise<string> {
  throw new Error('A browser keeps no files for the app.');
}

export async function shareFile(_fileAddress: string): Promise<void> {
  throw new Error('A browser has no share sheet for files.');
}

export async function shareText(_text: SharedText): Promise<void> {
  throw new Error('A browser has no share sheet for texts.');
}
