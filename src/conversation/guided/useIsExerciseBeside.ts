import { useAtomValue } from 'jotai';
import { useWindowDimensions } from 'react-native';
import { talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';

/** No phone on its side is larger than this. */
const SIDEWAYS = { width: 1000, height: 500 };

/** On a phone held sideways an exercise takes the whole height, so it stands beside the messages. */
export function useIsExerciseBeside(): boolean {
  const { width, height } = useWindowDimensions();
  const isFreeMode = useAtomValue(freeModeAtom);
  const isWithTutor = useAtomValue(talkingToTutorAtom);
  const isSideways = width > height && width < SIDEWAYS.width && height < SIDEWAYS.height;
  return isSideways && !isFreeMode && !isWithTutor;
}
