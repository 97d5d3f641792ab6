import { VolumeManager } from 'react-native-volume-manager';

export async function getMediaVolume(): Promise<number> {
  try {
    return (await VolumeManager.getVolume()).volume;
  } catch (error) {
    console.warn('The volume is unknown', error);
    return 1;
  }
}
