/**
 * Makes the app's sound effects: `npx tsx scripts/makers/make-sounds.ts`. Soft mallets and air, all in
 * C major, so that two sounds at once still fit together.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { toWav } from '~/services/src/speech/wav';

const RATE = 24_000;
const folder = join(dirname(fileURLToPath(import.meta.url)), '..', '..', 'assets', 'sounds');

/** What sounds at a time in seconds. It is asked for each sample, in order. */
type Voice = (time: number) => number;

/** The same noise in every run, or the files would change without a reason. */
function createRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

const halfTones: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const pitch = ([name = '', octave]: string): number =>
  261.63 * 2 ** ((halfTones[name] ?? 0) / 12 + Number(octave) - 4);

const sine = (cycles: number) => Math.sin(2 * Math.PI * cycles);

const mix =
  (...voices: Voice[]): Voice =>
  (time) =>
    voices.reduce((sum, voice) => sum + voice(time), 0);

const times =
  (...voices: Voice[]): Voice =>
  (time) =>
    voices.reduce((product, voice) => product * voice(time), 1);

const level =
  (factor: number): Voice =>
  () =>
    factor;

const later =
  (start: number, voice: Voice): Voice =>
  (time) =>
    time < start ? 0 : voice(time - start);

/** Rises without a click, then dies away. */
const strike =
  (decay: number, attack = 0.006): Voice =>
  (time) =>
    Math.min(1, time / attack) * Math.exp(-time / decay);

/** Rises to the middle and falls again. */
const swell =
  (length: number): Voice =>
  (time) =>
    time < length ? Math.sin((Math.PI * time) / length) ** 2 : 0;

/** A wooden bar under a soft mallet: the higher a partial, the sooner it is gone. */
const mallet = (note: string, decay: number): Voice => {
  const frequency = pitch(note);
  const partial = (at: number, loudness: number) =>
    times(level(loudness), strike(decay / at), (time) => sine(at * frequency * time));
  return mix(partial(1, 1), partial(2, 0.18), partial(4, 0.1));
};

/** One note after the other, or all at once with a step of 0. */
const melody = (notes: string, step: number, decay: number): Voice =>
  mix(...notes.split(' ').map((note, at) => later(at * step, mallet(note, decay))));

/** A tone that glides from one pitch to another. */
const glide = (from: string, to: string, length: number): Voice => {
  const growth = Math.log(pitch(to) / pitch(from)) / length;
  return (time) => sine((pitch(from) * (Math.exp(growth * time) - 1)) / growth);
};

/** Noise around one frequency: air, claps or sparks. */
function air(frequency: number, width: number, seed: number): Voice {
  const random = createRandom(seed);
  const fading = Math.exp((-Math.PI * width) / RATE);
  const turn = 2 * fading * Math.cos((2 * Math.PI * frequency) / RATE);
  let last = 0;
  let before = 0;
  return () => {
    const next = (1 - fading) * (2 * random() - 1) + turn * last - fading * fading * before;
    before = last;
    last = next;
    return next;
  };
}

/** Many hands, each in its own time. */
function applause(length: number): Voice {
  const random = createRandom(7);
  const claps = Array.from({ length: length * 60 }, () => {
    const clap = times(level(0.4 + 0.6 * random()), strike(0.014, 0.002));
    return { start: random() * length, clap };
  });
  const hands = mix(air(1000, 600, 1), air(1700, 900, 2));
  return (time) => {
    const noise = hands(time);
    const heard = claps.filter(({ start }) => start <= time && time < start + 0.08);
    return noise * heard.reduce((sum, { start, clap }) => sum + clap(time - start), 0);
  };
}

/** A crowd that calls out with joy, each throat at its own pitch. */
function cheering(): Voice {
  const random = createRandom(11);
  const throats = Array.from({ length: 16 }, () => {
    const frequency = 200 + 240 * random();
    const wobble = 4 + 3 * random();
    return later(0.5 * random(), (time) => {
      const cycles =
        frequency * (time + 0.1 * (1 - Math.exp(-4 * time))) + 0.4 * sine(wobble * time);
      const tone = sine(cycles) + 0.7 * sine(2 * cycles) + 0.5 * sine(3 * cycles);
      return tone * Math.min(1, time / 0.3) * Math.exp(-time / 1.6);
    });
  });
  return mix(...throats);
}

/** A rocket far up: a soft thud, then sparks. */
const firework = (seed: number): Voice =>
  mix(
    times(level(0.7), strike(0.15, 0.01), (time) =>
      sine(60 * time + 1.5 * (1 - Math.exp(-9 * time))),
    ),
    times(level(5), later(0.06, strike(0.3, 0.05)), air(3000, 1400, seed)),
  );

/** Without half tones, so that the climb can stop anywhere. */
const climb = ['C4', 'D4', 'E4', 'G4', 'A4', 'C5', 'D5', 'E5', 'G5', 'A5', 'C6', 'D6', 'E6'];

type Sound = { milliseconds: number; peak: number; voice: Voice };

const sounds: Record<string, Sound> = {
  listening_start: { milliseconds: 420, peak: 0.3, voice: melody('G5 C6', 0.09, 0.08) },
  listening_stop: { milliseconds: 420, peak: 0.3, voice: melody('C6 G5', 0.09, 0.08) },
  message_send: {
    milliseconds: 300,
    peak: 0.3,
    voice: mix(
      times(swell(0.2), glide('G4', 'E5', 0.2)),
      times(level(4), swell(0.28), air(2200, 900, 3)),
    ),
  },
  sound_increase: { milliseconds: 900, peak: 0.35, voice: melody('C5 D5 E5 G5 A5 C6', 0.07, 0.12) },
  conversation_over: {
    milliseconds: 2800,
    peak: 0.5,
    voice: mix(
      melody('G4 C5 E5', 0.13, 0.25),
      later(0.42, melody('C4 G4 C5 E5 G5', 0.012, 0.55)),
      later(0.8, melody('C6 E6 G6', 0.09, 0.3)),
    ),
  },
  'sfx/message_correct': { milliseconds: 750, peak: 0.4, voice: melody('E5 G5 C6', 0.075, 0.14) },
  'sfx/message_incorrect': { milliseconds: 480, peak: 0.4, voice: melody('E4 C4', 0.12, 0.07) },
  'sfx/skill_progress_mastered': {
    milliseconds: 1590,
    peak: 0.45,
    voice: mix(melody('C5 E5 G5 C6', 0.08, 0.25), later(0.34, melody('C5 E5 G5 E6', 0, 0.25))),
  },
  'sfx/skill_progress_increase': {
    milliseconds: 5016,
    peak: 0.35,
    voice: mix(
      ...Array.from({ length: 39 }, (_, at) =>
        later(at * 0.1254, mallet(climb[Math.floor(at / 3)] ?? '', at % 3 === 0 ? 0.2 : 0.06)),
      ),
    ),
  },
  'sfx/skill_progress_fireworks_crowd_cheer': {
    milliseconds: 6500,
    peak: 0.55,
    voice: mix(
      times(level(3), (time) => Math.min(1, time / 0.8), applause(6.5)),
      times(level(0.05), cheering()),
      ...[1, 2, 3, 4, 5].map((start) => later(start, firework(20 + start))),
    ),
  },
  'sfx/streak_increase': {
    milliseconds: 1200,
    peak: 0.45,
    voice: mix(
      times(level(0.5), swell(0.3), glide('C4', 'C5', 0.3)),
      later(0.2, melody('G5 C6 E6', 0.05, 0.22)),
    ),
  },
};

const FADE_SECONDS = 0.04;

/** The samples, as loud as they should be and silent at the end. */
function render({ milliseconds, peak, voice }: Sound): Int16Array {
  const length = (milliseconds * RATE) / 1000;
  const samples = Float64Array.from({ length }, (_, at) => {
    const left = (length - at) / RATE;
    return voice(at / RATE) * Math.min(1, left / FADE_SECONDS);
  });
  const loudest = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  return Int16Array.from(samples, (sample) => Math.round((sample / loudest) * peak * 32767));
}

mkdirSync(join(folder, 'sfx'), { recursive: true });
for (const [name, sound] of Object.entries(sounds)) {
  writeFileSync(join(folder, `${name}.wav`), toWav(render(sound), RATE));
}
