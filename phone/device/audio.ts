import { SharedObject } from 'expo-modules-core';
import { isAndroid, playExpoModule } from './nativeModules';
import { permissions } from './permissions';

/* The native side of expo-audio, as its Kotlin and Swift sources behave. */

type Timer = ReturnType<typeof setInterval>;

export const audio = {
  players: [] as AudioPlayer[],
  recorders: [] as AudioStream[],
  /** Milliseconds that the next speech lasts. */
  speechLength: 300,
  /** Milliseconds of silence, then of a voice, that the microphone is still to hear; silence follows. */
  silence: 0,
  voice: 0,
  speaking: () => audio.players.filter(({ isSpeech, timer }) => isSpeech && timer),
  recording: () => audio.recorders.filter(({ timer }) => timer),
  /** Whether the music of another app has to wait. An iPhone mixes it with the sounds of this one. */
  silencesOthers: () =>
    isAndroid && audio.players.some(({ timer, holdsFocus }) => timer || holdsFocus),
};

/** An iPhone has one session for all sound. The walk's has its silent switch on. */
const session = { category: 'ambient', isMeasuring: false };

/** Whoever changes the session, or ends it, ends the recording too. */
function interruptRecording(cause: string) {
  for (const recorder of isAndroid ? [] : audio.recording()) {
    recorder.halt();
    console.error(`The recording was cut off by ${cause}.`);
  }
}

function endSessionSoon() {
  setTimeout(() => {
    if (!audio.players.some(({ timer }) => timer)) interruptRecording('the end of a sound');
  }, 100);
}

/** The library pauses what plays when the app is left, and goes on with it at the return. */
export function moveAudio(isInSight: boolean) {
  for (const player of audio.players) {
    if (isInSight && player.isWaiting) player.play();
    player.isWaiting = !isInSight && player.timer !== undefined;
    if (player.isWaiting) player.pause();
  }
}

type AudioMode = { playsInSilentMode?: boolean; interruptionMode?: string };

async function setAudioModeAsync({ playsInSilentMode, interruptionMode }: AudioMode) {
  interruptRecording('a new audio mode');
  session.category = playsInSilentMode ? 'playback' : 'ambient';
  if (!playsInSilentMode || interruptionMode === 'doNotMix') session.isMeasuring = false;
}

/** Both systems refuse every call after `release()`. */
class Releasable extends SharedObject<Record<string, (event: object) => void>> {
  timer?: Timer;
  isReleased = false;

  protected check() {
    if (this.isReleased) throw new Error('Cannot use shared object that was already released');
  }
  halt() {
    clearInterval(this.timer);
    this.timer = undefined;
  }
  release() {
    this.isReleased = true;
    this.halt();
  }
}

class AudioPlayer extends Releasable {
  volume = 1;
  currentTime = 0;
  /** How often it began to play aloud: not mute, nor at the low volume that a recording leaves. */
  timesHeard = 0;
  /** Goes on when the app is back. */
  isWaiting = false;
  /** On Android, also after its end. */
  holdsFocus = false;
  readonly isSpeech: boolean;
  readonly duration: number;
  private state: 'loading' | 'ready' | 'ended' = 'loading';

  constructor(
    source: { uri: string; assetId?: number },
    private readonly updateInterval: number,
    private readonly keepAudioSessionActive: boolean,
  ) {
    super();
    this.isSpeech = source.assetId === undefined;
    this.duration = (this.isSpeech ? audio.speechLength : 200) / 1000;
    audio.players.push(this);
    const loading = this.isSpeech ? download(source.uri) : Promise.resolve();
    loading.then(
      () => this.enter('ready'),
      (error) => this.enter('loading', { error: String(error) }),
    );
  }

  get playing() {
    this.check();
    return this.timer !== undefined;
  }
  /** On Android it is false again once the sound has ended, while the status says true. */
  get isLoaded() {
    this.check();
    return this.state === 'ready' || (this.state === 'ended' && !isAndroid);
  }
  get currentStatus() {
    const { playing, currentTime, duration } = this;
    const isLoaded = this.state !== 'loading';
    return { playing, currentTime, duration, isLoaded, didJustFinish: false, error: null };
  }

  play() {
    if (this.playing || this.state === 'ended') return;
    if (isAndroid || (session.category === 'playback' && !session.isMeasuring))
      this.timesHeard += 1;
    this.holdsFocus = this.keepAudioSessionActive;
    this.timer = setInterval(() => {
      this.currentTime = Math.min(this.duration, this.currentTime + this.updateInterval / 1000);
      if (this.currentTime < this.duration) return this.enter('ready');
      this.rest();
      this.enter('ended', { didJustFinish: true });
    }, this.updateInterval);
    this.enter(this.state);
  }
  pause() {
    this.check();
    this.rest();
    this.enter(this.state);
  }
  async seekTo(seconds: number) {
    this.check();
    this.currentTime = seconds;
    this.enter('ready');
  }
  /** Takes the player from the library's list, and that is all: it plays on. */
  remove() {
    this.check();
    this.isWaiting = false;
    this.holdsFocus = false;
  }
  replace() {}
  setPlaybackRate() {}

  private rest() {
    this.halt();
    if (!this.keepAudioSessionActive) endSessionSoon();
  }
  /** The app hears of it a moment later, when the player may be further. */
  private enter(state: AudioPlayer['state'], news?: object) {
    this.state = state;
    if (this.isReleased) return;
    const status = { ...this.currentStatus, ...news };
    setTimeout(() => this.isReleased || this.emit('playbackStatusUpdate', status));
  }
}

async function download(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The sound's address answers ${answer.status}.`);
  await answer.arrayBuffer();
}

const CHUNK_MS = 100;
/** The microphone's time passes faster than the clock's, so that no story waits out a silence. */
const HASTE = 4;

class AudioStream extends Releasable {
  sampleRate = 0;
  channels = 0;

  constructor(readonly options: { sampleRate: number; channels: number; encoding: string }) {
    super();
    audio.recorders.push(this);
  }

  async start() {
    this.check();
    if (!permissions.microphone) throw new Error('The microphone is not allowed.');
    Object.assign(session, { category: 'record', isMeasuring: true });
    this.sampleRate = this.options.sampleRate;
    this.channels = this.options.channels;
    this.timer = setInterval(() => this.hear(), CHUNK_MS / HASTE);
  }
  stop() {
    this.check();
    this.halt();
  }

  private hear() {
    const { sampleRate, channels } = this;
    const next = audio.silence > 0 ? 'silence' : 'voice';
    const loudness = next === 'voice' && audio.voice > 0 ? 10_000 : 20;
    audio[next] = Math.max(0, audio[next] - CHUNK_MS);
    const samples = new Int16Array((sampleRate * CHUNK_MS) / 1000).map(
      (_, at) => loudness * Math.sin((at * 2 * Math.PI * 220) / sampleRate),
    );
    this.emit('audioStreamBuffer', { data: samples.buffer, sampleRate, channels });
  }
}

class AudioRecorder {
  prepareToRecordAsync() {}
}

const microphoneRight = async () => ({ granted: permissions.microphone, canAskAgain: true });

playExpoModule('ExpoAudio', {
  ...{ AudioPlayer, AudioStream, AudioRecorder, setAudioModeAsync },
  getRecordingPermissionsAsync: microphoneRight,
  requestRecordingPermissionsAsync() {
    permissions.microphone = true;
    return microphoneRight();
  },
});
