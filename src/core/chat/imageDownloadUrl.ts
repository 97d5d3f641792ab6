import { storageDict } from '../backend/backend';
import { firebaseStorageBuckets } from '../config/dataNames';
import { platformGetDownloadURL, platformStorageRef } from '../platform/files';

/** The address of a generated picture; fails when the picture doesn't exist. */
export function getImageDownloadUrl(name: string, folder: string): Promise<string> {
  const fileName = name.endsWith('.png') || name.endsWith('.jpg') ? name : `${name}.png`;
  const bucket = storageDict[firebaseStorageBuckets.generatedImages];
  return platformGetDownloadURL(platformStorageRef(bucket, `${folder}/${fileName}`));
}
