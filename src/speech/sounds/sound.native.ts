import {
  type AudioPlayer,
  type AudioStatus,
  createAudioPlayer,
  setAudioModeAsync,
} from 'expo-audio';
import type { Sound, SoundStatus } from './sound';

const PROGRESS_INTERVAL = 50;

/** Sound also comes when the silent switch is on. Ends the recording mode of iPhones, which is quiet. */
export const allowPlayback = () =>
  setAudioModeAsync({ playsInSilentMode: true, allowsRecording: false });

export function createSound(): Sound {
  let player: AudioPlayer | undefined;
  let listener: ((status: SoundStatus) => void) | null = null;
  let endLoad: (() => void) | undefined;
  let volume = 1;

  const getStatus = (): SoundStatus => ({
    isLoaded: player?.isLoaded ?? false,
    isPlaying: player?.playing ?? false,
    position: (player?.currentTime ?? 0) * 1000,
    volume,
    didJustFinish: false,
  });
  const report = (change?: Partial<SoundStatus>) => listener?.({ ...getStatus(), ...change });

  /** Goes by the event: the player may be further by now, and its end would look like a stop. */
  const follow = ({ didJustFinish, playing }: AudioStatus) => {
    if (didJustFinish) report({ isPlaying: false, didJustFinish });
    report({ isPlaying: playing && !didJustFinish });
  };

  const unload = () => {
    endLoad?.();
    const wasPlaying = player?.playing;
    player?.remove();
    player = undefined;
    if (wasPlaying) report();
  };

  return {
    load(source) {
      unload();
      const next = createAudioPlayer(source, { updateInterval: PROGRESS_INTERVAL });
      next.volume = volume;
      player = next;
      return new Promise((resolve, reject) => {
        const settle = (finish: () => void) => {
          loading.remove();
          endLoad = undefined;
          finish();
        };
        const check = (status: Pick<AudioStatus, 'isLoaded' | 'error'>) => {
          if (status.error) settle(() => reject(new Error(status.error ?? '')));
          else if (status.isLoaded) settle(resolve);
        };
        const loading = next.addListener('playbackStatusUpdate', check);
        next.addListener('playbackStatusUpdate', (status) => next === player && follow(status));
        endLoad = () => settle(() => reject(new Error('Another sound took its place.')));
        check(next.currentStatus);
      });
    },
    unload,
    async play() {
      if (!player) throw new Error('No sound is loaded.');
      const hasEnded = player.duration > 0 && player.currentTime >= player.duration;
      if (hasEnded) await player.seekTo(0);
      player.play();
    },
    stop() {
      player?.pause();
      player?.seekTo(0).catch((error) => console.warn('A sound did not go back', error));
    },
    async seek(milliseconds) {
      await player?.seekTo(milliseconds / 1000);
    },
    setVolume(next) {
      volume = next;
      if (player) player.volume = next;
    },
    getStatus,
    setStatusListener(next) {
      listener = next;
    },
  };
}
