import { type FirebaseStorage, getDownloadURL, ref, type StorageReference } from 'firebase/storage';

/** A file of a bucket. */
export const platformStorageRef = (bucket: FirebaseStorage, path: string): StorageReference =>
  ref(bucket, path);

/** An address from which the file can be fetched; fails when there is no such file. */
export const platformGetDownloadURL = (file: StorageReference): Promise<string> =>
  getDownloadURL(file);
