import { createSound, type Sound, type SoundSource } from './sound';
import { ScreenSounds, SoundFileDurations, SoundFiles, type SoundName } from './soundTables';

export { SoundEnums } from './soundTables';

/** The part of a sound that is played, in fractions of its length or in milliseconds. */
export type SoundPositionDict = {
  type: 'perc' | 'ms';
  startPosition?: number;
  endPosition?: number;
};

type Range = { start?: number; end?: number };

const FADE_STEP = 50;

/** Plays the app's sound effects. A sound that fails is missing, and nothing else happens. */
export class SoundManager {
  private readonly soundInstances: Partial<Record<SoundName, Sound>> = {};
  private readonly fades = new Map<Sound, ReturnType<typeof setInterval>>();
  private timesStopped = 0;

  /** Also silences a sound that was asked for and is still loading. */
  async stopAllSounds(): Promise<void> {
    this.timesStopped += 1;
    for (const sound of Object.values(this.soundInstances)) {
      try {
        this.cancelFade(sound);
        sound.stop();
      } catch (error) {
        console.error('Error stopping sounds:', error);
      }
    }
  }

  loadSoundsForScreen(route: string): Promise<void> {
    return this.loadSounds(ScreenSounds[route] ?? []);
  }

  async loadSounds(names: readonly SoundName[]): Promise<void> {
    await Promise.all(names.map((name) => this.loadSound(name)));
  }

  async loadSound(name: SoundName): Promise<void> {
    if (this.soundInstances[name]) return;
    try {
      const sound = createSound();
      await sound.load(SoundFiles[name]);
      this.soundInstances[name] = sound;
    } catch (error) {
      console.error(`Failed to load sound ${name}:`, error);
    }
  }

  getSoundDurationMillis(name: SoundName): number {
    const duration = SoundFileDurations[name];
    if (duration === undefined) throw new Error(`Sound duration not found for ${name}`);
    return duration;
  }

  /** Plays up to `end`, where the sound has faded for `fadeMs`; without an end, the whole sound. */
  async playSound(sound: Sound, start?: number, end?: number, fadeMs = 0): Promise<void> {
    try {
      this.cancelFade(sound);
      if (start !== undefined) await sound.seek(start);
      if (end !== undefined) this.fadeBefore(sound, end, fadeMs);
      await sound.play();
    } catch (error) {
      console.error('Error playing sound: ', error);
    }
  }

  setVolumeForSound(sound: Sound, volume: number): void {
    try {
      sound.setVolume(volume);
    } catch (error) {
      throw new Error(`Error setting volume: ${error}`);
    }
  }

  async ensureSoundIsLoaded(name: SoundName): Promise<Sound> {
    await this.loadSound(name);
    const sound = this.soundInstances[name];
    if (!sound) throw new Error('Sound instance not found');
    if (!sound.getStatus().isLoaded) throw new Error('Sound not loaded');
    return sound;
  }

  async playSoundByName(
    name: SoundName,
    volume = 1,
    positions?: SoundPositionDict,
    fadeMs = 0,
  ): Promise<void> {
    const { timesStopped } = this;
    try {
      const sound = await this.ensureSoundIsLoaded(name);
      if (timesStopped !== this.timesStopped) return;
      const { start, end } = this.handleSoundPositionDict(name, positions);
      this.cancelFade(sound);
      this.setVolumeForSound(sound, volume);
      await this.playSound(sound, start, end, fadeMs);
    } catch (error) {
      console.error(`Error with sound ${name}:`, error);
    }
  }

  /** Plays a file that has no name here; its positions are milliseconds. */
  async playSoundByModule(
    source: SoundSource,
    volume = 1,
    positions?: SoundPositionDict,
    fadeMs = 0,
  ): Promise<void> {
    try {
      const sound = createSound();
      await sound.load(source);
      this.setVolumeForSound(sound, volume);
      await this.playSound(sound, positions?.startPosition, positions?.endPosition, fadeMs);
    } catch (error) {
      console.error('Error with sound:', error);
    }
  }

  /** A fraction of 0 counts as none: the sound goes on where it stands. */
  private handleSoundPositionDict(name: SoundName, positions?: SoundPositionDict): Range {
    if (!positions) return {};
    const { type, startPosition, endPosition } = positions;
    if (type === 'ms') return { start: startPosition, end: endPosition };
    const duration = this.getSoundDurationMillis(name);
    const place = (fraction?: number) => (fraction ? fraction * duration : undefined);
    return { start: place(startPosition), end: place(endPosition) };
  }

  private fadeBefore(sound: Sound, end: number, fadeMs: number): void {
    sound.setStatusListener(({ isLoaded, position, volume }) => {
      if (!isLoaded || end - position > fadeMs || this.fades.has(sound)) return;
      const step = fadeMs > 0 ? (volume * FADE_STEP) / fadeMs : volume;
      let current = volume;
      const fade = setInterval(() => {
        current = Math.max(0, current - step);
        sound.setVolume(current);
        if (current > 0) return;
        this.cancelFade(sound);
        sound.stop();
      }, FADE_STEP);
      this.fades.set(sound, fade);
    });
  }

  /** Else the fade of an earlier play would silence the next one. */
  private cancelFade(sound: Sound): void {
    clearInterval(this.fades.get(sound));
    this.fades.delete(sound);
    sound.setStatusListener(null);
  }
}

export const soundManager = new SoundManager();
