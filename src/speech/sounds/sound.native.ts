import { type AudioPlayer, type AudioStatus, createAudioPlayer } from 'expo-audio';
import { AppState, Platform } from 'react-native';
import { allowPlayback } from './audioMode';
import type { Sound, SoundStatus } from './sound';

const playerOptions = {
  updateInterval: 50,
  // Else an iPhone turns its audio off 100 ms after a sound, and with it a recording that has begun.
  // On Android it would keep the music of other apps silent for as long as the player lives.
  keepAudioSessionActive: Platform.OS === 'ios',
};

/** Waits for a learner who is in another app: nothing is to sound from their pocket. */
function untilInSight(): Promise<void> | undefined {
  if (AppState.currentState !== 'background') return;
  return new Promise((resolve) => {
    const returning = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      returning.remove();
      resolve();
    });
  });
}

export function createSound(): Sound {
  let player: AudioPlayer | undefined;
  let listener: ((status: SoundStatus) => void) | null = null;
  let endLoad: (() => void) | undefined;
  let volume = 1;
  /** Android's player calls itself not loaded once it has ended, and while it seeks. */
  let isLoaded = false;
  let hasEnded = false;
  let timesStopped = 0;

  const getStatus = (): SoundStatus => ({
    isLoaded,
    isPlaying: player?.playing ?? false,
    position: (player?.currentTime ?? 0) * 1000,
    volume,
    didJustFinish: false,
  });
  const report = (change?: Partial<SoundStatus>) => listener?.({ ...getStatus(), ...change });

  /** Goes by the event: the player may be further by now, and its end would look like a stop. */
  const follow = ({ didJustFinish, playing, timeControlStatus, error }: AudioStatus) => {
    if (didJustFinish) {
      hasEnded = true;
      report({ isPlaying: false, didJustFinish });
    }
    // An iPhone that waits for more of a sound says so here, and goes on by itself.
    const isWaiting = timeControlStatus === 'waitingToPlayAtSpecifiedRate' && !error;
    report({ isPlaying: (playing || isWaiting) && !didJustFinish });
  };

  const unload = () => {
    endLoad?.();
    if (!player) return;
    // `remove` only takes the player from the library's list: it would play on.
    player.pause();
    player.remove();
    player.release();
    player = undefined;
    isLoaded = false;
    hasEnded = false;
    report();
  };

  const seek = async (milliseconds: number) => {
    // Without tolerances an iPhone goes to any place that suits it.
    await player?.seekTo(milliseconds / 1000, 0, 0);
    // Not earlier: the news of an end before it may have come meanwhile.
    hasEnded = false;
  };

  /** The news comes a moment after the end, and a player that stands there stays silent. */
  const isAtEnd = () => hasEnded || (player && player.currentTime >= player.duration);

  return {
    load(source) {
      unload();
      const next = createAudioPlayer(source, playerOptions);
      next.volume = volume;
      player = next;
      return new Promise((resolve, reject) => {
        const settle = (error?: string | null) => {
          loading.remove();
          endLoad = undefined;
          isLoaded = !error;
          if (error) reject(new Error(error));
          else resolve();
        };
        const check = (status: AudioStatus) => {
          if (status.error || status.isLoaded) settle(status.error);
        };
        const loading = next.addListener('playbackStatusUpdate', check);
        next.addListener('playbackStatusUpdate', (status) => next === player && follow(status));
        endLoad = () => settle('Another sound took its place.');
        check(next.currentStatus);
      });
    },
    unload,
    async play() {
      const asked = { player, timesStopped };
      await untilInSight();
      await allowPlayback();
      if (player === asked.player && isAtEnd()) await seek(0);
      if (!player || player !== asked.player) throw new Error('The sound is not loaded.');
      if (timesStopped === asked.timesStopped) player.play();
    },
    stop() {
      timesStopped += 1;
      player?.pause();
      seek(0).catch((error) => console.warn('A sound did not go back', error));
    },
    seek,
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
