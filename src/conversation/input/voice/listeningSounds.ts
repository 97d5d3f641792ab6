import { SoundEnums, soundManager } from '@/speech/sounds/soundManager';

const { LISTENING_START, LISTENING_STOP } = SoundEnums;

export const loadListeningSounds = () => soundManager.loadSounds([LISTENING_START, LISTENING_STOP]);
export const playListeningStart = () => soundManager.playSoundByName(LISTENING_START);
export const playListeningStop = () => soundManager.playSoundByName(LISTENING_STOP);
