import { type AudioStatus, createAudioPlayer } from 'expo-audio';
import type { SoundStatus } from './sound';
import { createSound as createPhoneSound } from './sound.native';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));
jest.mock('./audioMode', () => ({ allowPlayback() {} }));

// With its ending, the name gives the browser's player.
const { createSound } = jest.requireActual<typeof import('./sound')>('./sound.ts');

test('in a browser the end of a sound is never taken for a stop', () => {
  jest.useFakeTimers();
  const events: Record<string, () => void> = {};
  const audio = {
    paused: false,
    ended: false,
    addEventListener: (name: string, listener: () => void) => {
      events[name] = listener;
    },
  };
  Object.assign(globalThis, { Audio: jest.fn(() => audio), HTMLMediaElement: {} });
  const reports: SoundStatus[] = [];
  createSound().setStatusListener((status) => reports.push(status));

  events.playing?.();
  audio.ended = true;
  jest.advanceTimersByTime(200);
  events.ended?.();
  expect(reports.find(({ isPlaying }) => !isPlaying)?.didJustFinish).toBe(true);
});

test('on an iPhone a sound that waits for the network has not stopped', async () => {
  const listeners: ((status: AudioStatus) => void)[] = [];
  jest.mocked(createAudioPlayer).mockReturnValue({
    currentStatus: { isLoaded: true },
    addListener(_: string, listener: (status: AudioStatus) => void) {
      listeners.push(listener);
      return { remove() {} };
    },
  } as never);
  const sound = createPhoneSound();
  await sound.load('speech');
  const reports: boolean[] = [];
  sound.setStatusListener(({ isPlaying }) => reports.push(isPlaying));

  for (const timeControlStatus of ['playing', 'waitingToPlayAtSpecifiedRate', 'paused']) {
    const playing = timeControlStatus === 'playing';
    for (const hear of listeners) hear({ timeControlStatus, playing } as AudioStatus);
  }
  expect(reports).toEqual([true, true, false]);
});

test('a sound is heard again before the news of its end has come', async () => {
  const player = {
    currentStatus: { isLoaded: true },
    addListener: () => ({ remove() {} }),
    currentTime: 0.2,
    duration: 0.2,
    async seekTo(seconds: number) {
      player.currentTime = seconds;
    },
    timesHeard: 0,
    play() {
      if (player.currentTime < player.duration) player.timesHeard += 1;
    },
  };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  const sound = createPhoneSound();
  await sound.load('effect');
  await sound.play();
  expect(player.timesHeard).toBe(1);
});
