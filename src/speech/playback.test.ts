import { playTextToSpeech, stopAllTTS } from './playback';
import { createSound, type SoundStatus } from './sounds/sound';

jest.mock('@/core/backend/dataOperations', () => ({}));
jest.mock('./sounds/sound', () => {
  const player = {};
  return { createSound: () => player };
});

/** A player that reports what the test says. */
let listener: ((status: SoundStatus) => void) | null = null;
const report = (isPlaying: boolean, didJustFinish = false) =>
  listener?.({ isPlaying, didJustFinish, isLoaded: true, position: 0, volume: 1 });

Object.assign(createSound(), {
  load: async (source: unknown) => {
    if (source === 'missing') throw new Error('No such sound.');
  },
  unload: () => report(false),
  play: async () => report(true),
  setStatusListener: (next: typeof listener) => {
    listener = next;
  },
});

function play(url: string, hears: { finish: boolean }) {
  const events: string[] = [];
  const note = (event: string) => () => events.push(event);
  const started = playTextToSpeech(
    url,
    note('stopped'),
    hears.finish ? note('finished') : undefined,
    note('error'),
  );
  return { events, started };
}

test.each([
  [false, ['stopped']],
  [true, ['finished', 'stopped']],
])('the end is told once (with onFinished: %s)', async (finish, expected) => {
  const { events, started } = play('hello', { finish });
  await started;
  report(false, true);
  report(false);
  report(false);
  expect(events).toEqual(expected);
});

test('speech that is cut off stops, and speech that never began fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const first = play('hello', { finish: true });
  await first.started;
  const second = play('goodbye', { finish: true });
  await second.started;
  await stopAllTTS();
  const missing = play('missing', { finish: true });
  const empty = play('', { finish: true });
  await Promise.all([missing.started, empty.started]);
  expect([first, second, missing, empty].map(({ events }) => events)).toEqual([
    ['stopped'],
    ['stopped'],
    ['error'],
    ['error'],
  ]);
});
