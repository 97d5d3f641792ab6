import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import {
  AudioConfig,
  AudioInputStream,
  AudioStreamFormat,
  PronunciationAssessmentConfig,
  SpeechConfig,
  SpeechRecognizer,
} from 'microsoft-cognitiveservices-speech-sdk';
import { accentLanguages } from '@/i18n/languages.ts';
import { partnerLines } from '../src/partner/lines.ts';
import { type Services, startServices } from '../src/server.ts';
import { callBackend, signUp } from './support/backend.ts';

const WAV_HEADER = 44;
const RATE = 22_050;

let services: Services;
let token: string;

before(async () => {
  services = await startServices({ dataFile: ':memory:' });
  token = signUp(services).token;
});
after(() => services.stop());

const ask = async (route: string, body?: object) => {
  const { status, answer } = await callBackend(services, route, { token, body });
  assert.equal(status, 200, JSON.stringify(answer));
  return answer;
};

/** The samples of a spoken text. */
async function speak(body: object): Promise<Int16Array> {
  const { url } = await ask('POST /v3/chatUtil/tts', { speakingRate: 1, ...body });
  const response = await fetch(String(url));
  assert.equal(response.headers.get('content-type'), 'audio/wav');
  return new Int16Array((await response.arrayBuffer()).slice(WAV_HEADER));
}

test('speaks every language that can be learnt', async () => {
  for (const accent of Object.keys(accentLanguages)) {
    const line = partnerLines[accent]?.learnerReplies[0]?.text ?? '';
    const samples = await speak({ accent, text: line });
    const seconds = samples.length / RATE;
    assert.ok(seconds > 0.7 && seconds < 6, `${accent} takes ${seconds} s`);
    assert.ok(Math.max(...samples.subarray(0, 50_000)) > 5000, `${accent} is too quiet`);
  }
});

test('keeps what was spoken, and hears speed, voice and pauses', async () => {
  const hello = { accent: 'deDE', text: 'Guten Tag & auf <Wiedersehen>' };
  const request = { ...hello, speakingRate: 0.9, ssmlGender: 'FEMALE' };
  const first = await ask('POST /v3/chatUtil/tts', request);
  assert.deepEqual(await ask('POST /v3/chatUtil/tts', request), first);
  const other = await ask('POST /v3/chatUtil/tts', { ...request, ssmlGender: 'MALE' });
  assert.notEqual(other.fileName, first.fileName);

  const normal = await speak(hello);
  const slow = await speak({ ...hello, speakingRate: 0.6 });
  assert.ok(slow.length > 1.3 * normal.length);
  const paused = '<speak>Guten<break time="300ms"/>Tag</speak>';
  const gap = (await speak({ accent: 'deDE', ssml: paused })).length;
  assert.ok(gap > (await speak({ accent: 'deDE', text: 'Guten Tag' })).length + 0.2 * RATE);
});

test('splits texts and says how their words are read', async () => {
  const cases: [string, string, Record<string, string>][] = [
    ['jaJP', '今日は iPhone を買いました。', { 今日: 'きょう', 'は ': '', '。': '' }],
    ['cmnCN', '我们去银行吧。', { 银行: 'yín háng', '。': '' }],
    ['koKR', '안녕하세요 같이 가요', { 같이: 'gachi' }],
    ['ruRU', 'Привет, как дела?', { 'Привет,': 'Privet,' }],
    ['ukUA', 'Гарний день', { Гарний: 'Harnyi' }],
    ['elGR', 'Ευχαριστώ πολύ', { Ευχαριστώ: 'Efkharistó' }],
  ];
  for (const [language, text, expected] of cases) {
    const answer = await ask('POST /v3/chatUtil/pronunciationHelp', { language, text });
    const { segments, pronunciation } = answer as Record<string, string[]>;
    assert.equal(segments?.length, pronunciation?.length, language);
    const glue = language === 'jaJP' || language === 'cmnCN' ? '' : ' ';
    assert.equal(segments?.join(glue), text);
    for (const [word, reading] of Object.entries(expected)) {
      assert.equal(pronunciation?.[segments?.indexOf(word) ?? -1], reading, `${language} ${word}`);
    }
  }
});

type Heard = { partials: string[]; final?: string; details?: string; error?: string };

/** Plays the samples to the genuine client, until it has a result or the audio is over. */
async function recognise(
  samples: Int16Array,
  { language = 'de-DE', referenceText = '', speechToken = '' } = {},
): Promise<Heard> {
  const config = SpeechConfig.fromHost(new URL(`ws://localhost:${services.port}`));
  config.authorizationToken =
    speechToken || String((await ask('GET /v3/chatUtil/speechToken')).token);
  config.speechRecognitionLanguage = language;
  const audio = AudioInputStream.createPushStream(AudioStreamFormat.getWaveFormatPCM(RATE, 16, 1));
  audio.write(samples.slice().buffer as ArrayBuffer);
  audio.close();
  const recognizer = new SpeechRecognizer(config, AudioConfig.fromStreamInput(audio));
  if (referenceText) new PronunciationAssessmentConfig(referenceText).applyTo(recognizer);

  const heard: Heard = { partials: [] };
  recognizer.recognizing = (_, { result }) => heard.partials.push(result.text);
  const result = await new Promise<{ text: string; json: string; errorDetails: string }>(
    (resolve, reject) => recognizer.recognizeOnceAsync(resolve, reject),
  );
  recognizer.close();
  return { ...heard, final: result.text, details: result.json, error: result.errorDetails };
}

test('answers the genuine client word by word with a line for the conversation', async () => {
  const speech = await speak({ accent: 'deDE', text: 'Ich gehe heute mit meinem Hund spazieren.' });
  const { partials, final = '' } = await recognise(speech);
  assert.ok(
    partnerLines.deDE?.learnerReplies.some(({ text }) => text === final),
    final,
  );
  assert.ok(partials.length > 2, partials.join(' | '));
  for (const partial of partials) assert.ok(final.toLowerCase().startsWith(partial), partial);

  const silence = await recognise(new Int16Array(RATE));
  assert.deepEqual([silence.partials, silence.final], [[], undefined]);
  const refused = await recognise(speech, { speechToken: 'wrong' });
  assert.match(refused.error ?? '', /Unable to contact server/);
});

test('judges a text by how long the learner reads', async () => {
  const referenceText = 'Ich gehe heute mit meinem Hund spazieren.';
  const scores = async (said: string) => {
    const speech = await speak({ accent: 'deDE', text: said });
    const { details = '{}' } = await recognise(speech, { referenceText });
    const words: { Word: string; PronunciationAssessment: { AccuracyScore: number } }[] =
      JSON.parse(details).NBest[0].Words;
    assert.equal(words.map(({ Word }) => Word).join(' '), referenceText.replace('.', ''));
    return words.map(({ PronunciationAssessment }) => PronunciationAssessment.AccuracyScore > 90);
  };
  assert.ok((await scores(referenceText)).every(Boolean));
  const shouted = await scores('Ja!');
  assert.deepEqual([shouted[0], shouted.at(-1)], [true, false]);
});
