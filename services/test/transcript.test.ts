import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { create } from 'fontkit';
import { partnerLines } from '../src/partner/lines.ts';
import { topicTitles } from '../src/partner/texts/topicTitles.ts';
import { tutorTexts } from '../src/partner/texts/tutorTexts.ts';
import { type Services, startServices } from '../src/server.ts';
import { breakLines } from '../src/transcript/breakLines.ts';
import { chooseFonts } from '../src/transcript/fonts.ts';
import { printable, readSpeeches } from '../src/transcript/readSpeeches.ts';
import { callBackend, signUp } from './support/backend.ts';

const EXPORT = 'POST /v3/chat/transcriptExport';
const PARTNER = 'ai_conversationpartner';

let services: Services;
before(async () => {
  services = await startServices({ dataFile: ':memory:' });
});
after(() => services.stop());

/** A new learner with a chat, and the request for its transcript. */
async function learnerWithChat() {
  const { token } = signUp(services);
  const languages = { learnLanguage: 'elGR', knownLanguage: 'enUS' };
  const route = 'POST /v3/chat/magicWoods';
  const { answer } = await callBackend(services, route, { token, body: languages });
  const chatMessages = Array(60).fill({ from: PARTNER, content: { textLearn: 'Γεια, 你好' } });
  const body = { chatMessages, displayName: '../x', knownLanguage: 'enUS' };
  return { token, body: { ...body, sceneId: answer.response } };
}

test('a transcript is a PDF, whose link only its owner gets', async () => {
  const ann = await learnerWithChat();
  const { answer } = await callBackend(services, EXPORT, ann);
  assert.match(String(answer.fileName), /^Talvora-[\w-]+\.pdf$/);
  const bucket = `http://localhost:${services.port}/v0/b/talvora-local-transcripts`;
  const file = `${bucket}/o/${encodeURIComponent(String(answer.filePath))}`;
  const as = ({ token }: { token: string }) => ({
    headers: { Authorization: `Firebase ${token}` },
  });

  assert.equal((await fetch(file, as(signUp(services)))).status, 403);
  assert.equal((await fetch(`${file}?alt=media`)).status, 403);
  const { downloadTokens } = await (await fetch(file, as(ann))).json();
  await callBackend(services, EXPORT, ann); // a second export leaves the first link alone
  const response = await fetch(`${file}?alt=media&token=${downloadTokens}`);
  assert.equal(response.headers.get('content-type'), 'application/pdf');
  const pdf = await response.text();
  assert.match(pdf, /^%PDF-.*%%EOF\n$/s);
  assert.match(pdf, /\/BaseFont \/\w+\+NotoSansSC/);
  assert.ok(Number(/\/Count (\d+)/.exec(pdf)?.[1]) > 1, 'goes on on further pages');
});

test('the chat of another, and what is no conversation, is not exported', async () => {
  const { token, body } = await learnerWithChat();
  const statusOf = async (change: object, caller = token) =>
    (await callBackend(services, EXPORT, { token: caller, body: { ...body, ...change } })).status;
  assert.equal(await statusOf({}, signUp(services).token), 403);
  assert.equal(await statusOf({ sceneId: 'gone' }), 403);
  assert.equal(await statusOf({ chatMessages: 'hello' }), 400);
  assert.equal(
    await statusOf({ chatMessages: Array(100).fill({ content: { textLearn: 'a'.repeat(1e4) } }) }),
    413,
  );
  assert.equal(await statusOf({ chatMessages: [null, 3, { content: { textLearn: {} } }] }), 400);
});

test('every letter that the partner and the tutor write has a font', () => {
  const fonts = new Map<string, ReturnType<typeof create>>();
  assert.equal(Object.keys(partnerLines).length >= 23, true);
  for (const [accent, lines] of Object.entries(partnerLines)) {
    const all = printable(JSON.stringify([lines, tutorTexts[accent], topicTitles[accent]]));
    const missing = chooseFonts(all, { accent }).flatMap(({ text, font }) => {
      const glyphs = fonts.get(font) ?? create(readFileSync(font));
      fonts.set(font, glyphs);
      return [...text].filter((letter) => !glyphs.hasGlyphForCodePoint(letter.codePointAt(0) ?? 0));
    });
    assert.deepEqual(missing, [], accent);
  }
  assert.match(chooseFonts('直', { accent: 'jaJP' })[0]?.font ?? '', /JP/);
  assert.match(chooseFonts('直', { accent: 'cmnCN' })[0]?.font ?? '', /SC/);
});

test('lines break between words, and in Japanese between characters', () => {
  const cases: [string, string[]][] = [
    ['ab cd ef\n\ngh', ['ab cd', 'ef', '', 'gh']],
    ['abcdefghijkl', ['abcde', 'fghij', 'kl']],
    ['こんにちは。元気？', ['こんにち', 'は。元気？']],
  ];
  for (const [text, lines] of cases) {
    assert.deepEqual(
      breakLines(text, (line) => line.length <= 5),
      lines,
    );
  }
});

test('a transcript reads oldest first, and explains only what was corrected', () => {
  const messages = [
    { from: 'ai_tutor', content: { textKnown: '<b>Well</b> done 🎉' } },
    { from: 'ann', content: { textLearn: 'Sí.', correction: 'Sí.', explanation: 'Fine.' } },
    { from: 'ann', content: { textLearn: 'hola', correction: 'Hola.', explanation: '• A • B' } },
    { from: PARTNER, content: { textLearn: '¿Qué tal?', textKnown: 'How are you?' } },
  ];
  const read = readSpeeches(messages, { learnLanguage: 'esES', knownLanguage: 'enUS', names: {} });
  assert.deepEqual(
    read.map(({ speaker, said, correction, notes }) => [
      speaker,
      ...[said, correction ?? [], notes].flat().map(({ text }) => text),
    ]),
    [
      ['partner', '¿Qué tal?', 'How are you?'],
      ['learner', 'hola', 'Hola.', '• A\n• B'],
      ['learner', 'Sí.'],
      ['tutor', 'Well done'],
    ],
  );
});

test('the content filter judges a text in its language', async () => {
  const { token } = signUp(services);
  const judge = async (body: object) =>
    (await callBackend(services, 'POST /v3/chatUtil/barrier', { token, body })).answer.isSafe;
  assert.equal(await judge({ text: 'A walk in the park' }), true);
  assert.equal(await judge({ text: 'Du Arschloch', language: 'deDE' }), false);
});
