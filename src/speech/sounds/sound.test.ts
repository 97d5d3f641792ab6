import type { SoundStatus } from './sound';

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
