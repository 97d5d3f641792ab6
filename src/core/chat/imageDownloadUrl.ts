import { storageDict } from '../backend/backend';
import { firebaseStorageBuckets } from '../config/dataNames';
import { platformGetDownloadURL, platformStorageRef } from '../platform/cloud/files';

/** The address of a generated picture; fails when the picture doesn't exist. */
export async function getImageDownloadUrl(name: string, folder: string): Promise<string> {
  const fileName = name.endsWith('.png') || name.endsWith('.jpg') ? name : `${name}.png`;
  const bucket = storageDict[firebaseStorageBuckets.generatedImages];
  if (!bucket) throw new Error('The bucket of the generated pictures has no name.');
  return platformGetDownloadURL(platformStorageRef(bucket, `${folder}/${fileName}`));
}
