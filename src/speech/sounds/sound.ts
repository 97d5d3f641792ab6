import { Asset } from 'expo-asset';

/** An address, or a bundled file as `require` gives it. */
export type SoundSource = string | number;

export type SoundStatus = {
  isLoaded: boolean;
  isPlaying: boolean;
  /** Milliseconds from the start. */
  position: number;
  volume: number;
  /** True in the one report that comes when the sound has run to its end; another one follows. */
  didJustFinish: boolean;
};

type StatusListener = (status: SoundStatus) => void;

/** One sound that can be played again and again. */
export type Sound = {
  /** Replaces what was loaded. Fails when there is no such sound, or when something else takes its place. */
  load: (source: SoundSource) => Promise<void>;
  unload: () => void;
  play: () => Promise<void>;
  /** Stops and goes back to the start. */
  stop: () => void;
  seek: (milliseconds: number) => Promise<void>;
  setVolume: (volume: number) => void;
  getStatus: () => SoundStatus;
  /** Hears of every change and, while the sound plays, of its progress. One listener at a time. */
  setStatusListener: (listener: StatusListener | null) => void;
};

const PROGRESS_INTERVAL = 50;
const PRESSES = ['click', 'keydown'];

/** Safari plays a sound without a press only if an earlier press has loaded its player, be it empty. */
function unlockAtNextPress(audio: HTMLAudioElement) {
  const load = () => {
    // Escape is no press to a browser. A sound that plays or loads isn't cut off.
    if (navigator.userActivation?.isActive === false || audio.hasAttribute('src')) return;
    audio.load();
    for (const press of PRESSES) removeEventListener(press, load, true);
  };
  for (const press of PRESSES) addEventListener(press, load, true);
}

/** A sound that `startsByItself` needs no press of its own: the next one, wherever it is, unlocks it. */
export function createSound({ startsByItself = false } = {}): Sound {
  const audio = new Audio();
  if (startsByItself) unlockAtNextPress(audio);
  let listener: StatusListener | null = null;
  let progress: ReturnType<typeof setInterval> | undefined;
  let endLoad: (() => void) | undefined;

  const getStatus = (): SoundStatus => ({
    isLoaded: audio.readyState >= HTMLMediaElement.HAVE_METADATA,
    isPlaying: !audio.paused && !audio.ended,
    position: audio.currentTime * 1000,
    volume: audio.volume,
    didJustFinish: false,
  });
  const report = (change?: Partial<SoundStatus>) => listener?.({ ...getStatus(), ...change });
  const pause = () => {
    clearInterval(progress);
    if (audio.paused) return;
    audio.pause();
    report();
  };

  audio.addEventListener('playing', () => {
    clearInterval(progress);
    // The sound is over a moment before its event says so; told here, the end would look like a stop.
    progress = setInterval(() => audio.ended || report(), PROGRESS_INTERVAL);
    report();
  });
  audio.addEventListener('ended', () => {
    clearInterval(progress);
    report({ didJustFinish: true });
    report();
  });

  const unload = () => {
    pause();
    endLoad?.();
    if (!audio.hasAttribute('src')) return;
    audio.removeAttribute('src');
    audio.load();
  };

  return {
    load(source) {
      unload();
      return new Promise((resolve, reject) => {
        const settle = (finish: () => void) => () => {
          audio.onloadedmetadata = null;
          audio.onerror = null;
          endLoad = undefined;
          finish();
        };
        endLoad = settle(() => reject(new Error('Another sound took its place.')));
        audio.onloadedmetadata = settle(resolve);
        audio.onerror = settle(() => reject(new Error(audio.error?.message || 'No such sound.')));
        audio.src = typeof source === 'string' ? source : Asset.fromModule(source).uri;
        audio.load();
      });
    },
    unload,
    play: () => audio.play(),
    stop() {
      pause();
      audio.currentTime = 0;
    },
    async seek(milliseconds) {
      audio.currentTime = milliseconds / 1000;
    },
    setVolume(volume) {
      audio.volume = volume;
    },
    getStatus,
    setStatusListener(next) {
      listener = next;
    },
  };
}
