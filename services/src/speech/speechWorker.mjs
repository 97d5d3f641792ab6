// What takes long runs here, beside the services: they have to answer others meanwhile.
// Plain JavaScript, because a thread doesn't take over the loader for TypeScript.
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { parentPort } from 'node:worker_threads';

const require = createRequire(import.meta.url);

let synthesiser;
async function loadSynthesiser() {
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  const library = await load();
  return new library.eSpeakNGWorker();
}

let tokenizer;
async function loadTokenizer() {
  const { default: kuromoji } = await import('kuromoji');
  const dicPath = join(dirname(require.resolve('kuromoji/package.json')), 'dict');
  return new Promise((resolve, reject) => {
    kuromoji
      .builder({ dicPath })
      .build((error, loaded) => (error ? reject(error) : resolve(loaded)));
  });
}

/** The words of a Japanese text, each with its reading and its sound in katakana. */
async function read({ text }) {
  tokenizer ??= loadTokenizer();
  return (await tokenizer)
    .tokenize(text)
    .map(({ surface_form: word, reading, pronunciation }) => ({ word, reading, pronunciation }));
}

/** The synthesiser knows no Chinese characters that are read the Japanese way. */
async function withReadings(markup) {
  const parts = await Promise.all(
    markup.split(/(<[^>]*>)/).map(async (part) => {
      if (part.startsWith('<')) return part;
      const words = await read({ text: part });
      return words.map(({ word, pronunciation }) => pronunciation ?? word).join('');
    }),
  );
  return parts.join('');
}

async function say({ markup, voice, rate, pitch }) {
  synthesiser ??= loadSynthesiser();
  const speaker = await synthesiser;
  const spoken = voice.startsWith('ja') ? await withReadings(markup) : markup;
  speaker.set_voice(voice, '');
  speaker.set_rate(rate);
  speaker.set_pitch(pitch);
  const chunks = [];
  speaker.synthesize(spoken, (samples) => {
    chunks.push(samples);
    return false; // go on
  });
  return { samples: join16(chunks), rate: speaker.get_samplerate() };
}

function join16(chunks) {
  const joined = new Int16Array(chunks.reduce((length, chunk) => length + chunk.length, 0));
  let place = 0;
  for (const chunk of chunks) {
    joined.set(chunk, place);
    place += chunk.length;
  }
  return joined;
}

const tasks = { read, say };

parentPort.on('message', async ({ id, task, input }) => {
  try {
    parentPort.postMessage({ id, result: await tasks[task](input) });
  } catch (error) {
    parentPort.postMessage({ id, error: String(error) });
  }
});
