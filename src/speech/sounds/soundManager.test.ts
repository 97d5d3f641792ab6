import { createSound, type Sound, type SoundStatus } from './sound';
import { SoundEnums, SoundManager } from './soundManager';

jest.mock('./sound', () => ({ createSound: jest.fn() }));

const { SKILL_PROGRESS_INCREASE, MESSAGE_CORRECT } = SoundEnums;

/** A sound whose time goes on with the test's clock. */
function fakeSound() {
  let listener: ((status: SoundStatus) => void) | null = null;
  const state = { isPlaying: false, position: 0, volume: 1, isLoaded: true, didJustFinish: false };
  setInterval(() => {
    if (!state.isPlaying) return;
    state.position += 50;
    listener?.({ ...state });
  }, 50);
  const sound: Sound = {
    load: async () => undefined,
    unload: () => undefined,
    play: async () => {
      state.isPlaying = true;
    },
    stop() {
      state.isPlaying = false;
      state.position = 0;
    },
    seek: async (milliseconds) => {
      state.position = milliseconds;
    },
    setVolume(volume) {
      state.volume = volume;
    },
    getStatus: () => ({ ...state }),
    setStatusListener(next) {
      listener = next;
    },
  };
  return { sound, state };
}

let state: SoundStatus;
let manager: SoundManager;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const fake = fakeSound();
  state = fake.state;
  jest.mocked(createSound).mockReset().mockReturnValue(fake.sound);
  manager = new SoundManager();
});

const range = (startPosition: number, endPosition: number) =>
  ({ type: 'perc', startPosition, endPosition }) as const;

test('a part of a sound fades out at its end', async () => {
  await manager.playSoundByName(SKILL_PROGRESS_INCREASE, 0.6, range(0.2, 0.6), 150);
  expect(state).toMatchObject({ isPlaying: true, position: 1003.2, volume: 0.6 });
  await jest.advanceTimersByTimeAsync(1800);
  expect(state.volume).toBe(0.6);
  await jest.advanceTimersByTimeAsync(150);
  expect(state.volume).toBeLessThan(0.5);
  await jest.advanceTimersByTimeAsync(150);
  expect(state).toMatchObject({ isPlaying: false, position: 0, volume: 0 });
});

test('the fade of an earlier play leaves the next one alone', async () => {
  await manager.playSoundByName(SKILL_PROGRESS_INCREASE, 1, range(0.2, 0.25), 150);
  await jest.advanceTimersByTimeAsync(200);
  expect(state.volume).toBeLessThan(1);
  await manager.playSoundByName(SKILL_PROGRESS_INCREASE, 1);
  await jest.advanceTimersByTimeAsync(500);
  expect(state).toMatchObject({ isPlaying: true, volume: 1 });
  await manager.stopAllSounds();
  expect(state.isPlaying).toBe(false);
});

test('a sound that fails is only missing, and is tried again', async () => {
  const working = createSound();
  const broken = { ...working, load: () => Promise.reject(new Error('gone')) };
  jest.mocked(createSound).mockReturnValueOnce(broken);
  await manager.playSoundByName(MESSAGE_CORRECT);
  expect(state.isPlaying).toBe(false);
  await manager.playSoundByName(MESSAGE_CORRECT);
  expect(state.isPlaying).toBe(true);

  state.isPlaying = false;
  await manager.playSoundByName(MESSAGE_CORRECT, 1, range(0.1, 0.2)); // of unknown length
  expect(state.isPlaying).toBe(false);
});

test('a sound that still loads when all are stopped stays silent', async () => {
  const late = manager.playSoundByName(MESSAGE_CORRECT);
  manager.stopAllSounds();
  await late;
  expect(state.isPlaying).toBe(false);
});
