import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { correct } from '../src/partner/correction.ts';
import { createExercise } from '../src/partner/exercises.ts';
import { partnerLines } from '../src/partner/lines.ts';
import { isGoodbye } from '../src/partner/texts/signalWords.ts';
import { topicTitles } from '../src/partner/texts/topicTitles.ts';
import { type Services, startServices } from '../src/server.ts';
import { explainWord } from '../src/translation/translator.ts';
import { translateWord } from '../src/translation/wordList.ts';
import { wordsOf } from '../src/translation/words.ts';
import { callBackend, signUp } from './support/backend.ts';

let services: Services;
let token: string;

before(async () => {
  services = await startServices({ dataFile: ':memory:' });
  token = signUp(services).token;
});

after(() => services.stop());

test('corrections: what rules can find, and no more', () => {
  const cases: [string, string, string, string?][] = [
    ['deDE', 'ich  mag mag Kaffee', 'Ich mag Kaffee.', 'blanks doubled capital endMark'],
    ['deDE', 'Die, die die Tür öffnen.', 'Die, die die Tür öffnen.'],
    ['enUS', 'where do you live', 'Where do you live?', 'capital endMark'],
    ['enUS', 'iPhones are nice 😊', 'iPhones are nice 😊'],
    ['frFR', 'où habites-tu', 'Où habites-tu ?', 'capital endMark'],
    ['esES', '¿cómo estás?', '¿Cómo estás?', 'capital'],
    ['nlNL', 'ijs is lekker.', 'IJs is lekker.', 'capital'],
    ['trTR', 'iyi günler.', 'İyi günler.', 'capital'],
    ['elGR', 'τι κάνεις', 'Τι κάνεις;', 'capital endMark'],
    ['jaJP', 'コーヒーが好きです', 'コーヒーが好きです。', 'endMark'],
    ['cmnCN', '你喜欢茶吗', '你喜欢茶吗？', 'endMark'],
  ];
  for (const [accent, text, correction, slips = ''] of cases) {
    const result = correct(text, accent);
    assert.deepEqual([result.correction, result.slips.join(' ')], [correction, slips]);
  }
  for (const [accent, { writing, ...groups }] of Object.entries(partnerLines)) {
    for (const { text } of Object.values(groups).flat()) {
      assert.deepEqual(correct(text, accent).slips, [], `${accent}: ${text} (${writing.endMarks})`);
    }
  }
});

test('a goodbye is told from words that only contain one, and from all prepared replies', () => {
  const goodbyes: Record<string, string[]> = {
    enUS: ['Ok bye', "It was nice. I'll see you soon", 'Thank you and goodbye!', 'Thanks bye!'],
    nlNL: ['Dank je wel en tot ziens!'],
    frFR: ['Merci, bonne journée !', 'Merci et au revoir'],
    deDE: ['Danke und tschüss!', 'Ich muss jetzt gehen und bis morgen!'],
    elGR: ['Ευχαριστώ και τα λέμε!'],
    itIT: ['Grazie mille e arrivederci!'],
    ptPT: ['Obrigada e até logo!'],
    ptBR: ['Obrigado e tchau!'],
    esES: ['Muchas gracias y adiós', 'Gracias y nos vemos mañana.', 'Me voy y hasta luego Ana'],
    svSE: ['Tack så mycket och hej då!'],
    csCZ: ['Děkuji a na shledanou.'],
    daDK: ['Mange tak og farvel!'],
    fiFI: ['Kiitos ja näkemiin!'],
    idID: ['Terima kasih dan sampai jumpa!'],
    plPL: ['Dziękuję i do widzenia!'],
    roRO: ['Mulțumesc și la revedere!'],
    ruRU: ['Большое спасибо и до свидания!'],
    trTR: ['Yarın görüşürüz!', 'Teşekkürler ve hoşça kal!'],
    ukUA: ['Дякую і до побачення!'],
    nbNO: ['Tusen takk og ha det bra!'],
    jaJP: ['ありがとう、さようなら！'],
    cmnCN: ['老师再见！'],
    koKR: ['그럼 내일 봐요!'],
  };
  const others: Record<string, string[]> = {
    enUS: [
      'Hi! Nice to see you.',
      'See your doctor!',
      'I see you like coffee',
      'I want to come and see you.',
    ],
    frFR: ["J'attends jusqu'à demain."],
    deDE: ['Bis morgen muss ich lernen.'],
    esES: ['Tengo una amiga y nos vemos cada día.', 'Trabajo hoy y hasta mañana no tengo tiempo.'],
    fiFI: ['Menen kotiin ja nähdään elokuva.'],
    nbNO: ['Jeg vil gjerne ha det.'],
    ruRU: ['До завтрака я бегаю.'],
    cmnCN: ['再见到你很高兴。'],
    koKR: ['잘 가르쳐 주세요.'],
  };
  for (const [accent, { learnerReplies }] of Object.entries(partnerLines)) {
    const prepared = learnerReplies.map(({ text }) => text);
    const texts = [...(goodbyes[accent] ?? []), ...(others[accent] ?? []), ...prepared];
    const found = texts.filter((text) => isGoodbye(text, accent));
    assert.deepEqual(found, goodbyes[accent] ?? []);
  }
});

test('exercises of guided learners lead back to the sentence, in each language', () => {
  const join = (text: string) => text.replace(/\s/g, '');
  for (const [accent, { learnerReplies }] of Object.entries(partnerLines)) {
    for (const { text } of learnerReplies) {
      const [shuffle, pronounce, cloze] = [0, 1, 2].map((turn) =>
        createExercise(text, accent, turn),
      );
      assert.deepEqual(
        [shuffle?.type, pronounce, cloze?.type],
        ['shuffle', { type: 'pronounce' }, 'cloze'],
      );
      const { answerSentenceWords = [], extraWords } = shuffle?.data ?? {};
      assert.equal(answerSentenceWords.join(''), join(text));
      assert.ok(answerSentenceWords.length > 1 && extraWords?.length === 2);
      const { sentence = '', answer = '', incorrectOptions = [] } = cloze?.data ?? {};
      assert.equal(sentence.split('_').join(answer), text);
      assert.ok(incorrectOptions.length >= 2 && !incorrectOptions.includes(answer));
      const capitals = [answer, ...incorrectOptions].filter((word) => /^\p{Lu}/u.test(word));
      assert.ok([0, incorrectOptions.length + 1].includes(capitals.length), `${accent}: ${text}`);
    }
  }
});

test('translations come from what is prepared; the rest has none', async () => {
  const cases: [string, string, string, string][] = [
    ['Das ist eine gute Idee.', 'deDE', 'frFR', "C'est une bonne idée."],
    ['das ist eine gute idee', 'deDE', 'enUS', "That's a good idea."],
    [
      'Hi! Unser Thema heute ist „Reisen“. Was denkst du darüber?',
      'deDE',
      'esES',
      '¡Hola! Nuestro tema de hoy es «Viajar». ¿Qué te parece?',
    ],
    ['Hund', 'deDE', 'jaJP', 'イヌ'],
    ['Montag', 'deDE', 'ptPT', 'segunda-feira'],
    ['Das habe ich mir selbst ausgedacht.', 'deDE', 'enUS', ''],
  ];
  for (const [toTranslate, sourceLang, targetLang, expected] of cases) {
    const body = { toTranslate, sourceLang, targetLang };
    const { status, answer } = await callBackend(services, 'POST /v3/chatUtil/fairyDust', { body });
    assert.deepEqual([status, answer.translation], [200, expected]);
  }
});

test('most words of the partner are explained, most of these in every other language', () => {
  const accents = Object.keys(partnerLines);
  for (const from of accents) {
    const lines = partnerLines[from]?.reactions ?? [];
    const words = lines.flatMap(({ text }) => wordsOf(text, from));
    // A note on grammar, such as "(topic)", is no meaning that another language could have.
    const explained = words.filter((word) => /^[^(]/.test(translateWord(word, from, 'enUS') ?? ''));
    assert.ok(explained.length > words.length / 2, `${from}: ${explained.length}`);
    for (const to of accents.filter((accent) => accent !== from)) {
      const known = explained.filter((word) => translateWord(word, from, to));
      assert.ok(known.length > explained.length / 2, `${from} to ${to}: ${known.length}`);
    }
  }
});

test('every word of the partner can be tapped, in every pair of languages', () => {
  assert.equal(explainWord("don't", 'enUS', 'deDE'), "I don't know. = Ich weiß es nicht.");
  const accents = Object.keys(partnerLines);
  for (const [from, { writing, ...groups }] of Object.entries(partnerLines)) {
    const lines = Object.values(groups).flatMap((group) => group.map(({ text }) => text));
    const texts = [...lines, ...Object.values(topicTitles[from] ?? {})];
    const said = texts.join(' ').replaceAll('{{scene}}', '');
    const tapped = writing.hasSpaces ? said.split(/\s+/) : wordsOf(said, from);
    const words = [...new Set(tapped)].filter((word) => /\p{L}/u.test(word));
    for (const to of accents.filter((accent) => accent !== from)) {
      const unexplained = words.filter((word) => !explainWord(word, from, to));
      assert.deepEqual(unexplained, [], `${from} to ${to}`);
    }
  }
});

test('tasks of the language model: hints, meanings, examples and gaps from prepared lines', async () => {
  const languages = { learnLanguage: 'deDE', knownLanguage: 'enUS' };
  const ask = async (llmTask: string, params: object) => {
    const body = { llmTask, do: { llmTask, params: { ...languages, ...params } } };
    const { status, answer } = await callBackend(services, 'POST /v3/llm/magic3', { token, body });
    return status === 200 ? answer : status;
  };
  const hints = (await ask('generateHint', {})) as unknown as Record<string, string>[];
  const replies = partnerLines.deDE?.learnerReplies;
  assert.equal(hints.length, 3);
  for (const { textLearn, textKnown } of hints) {
    assert.equal(replies?.find(({ text }) => text === textLearn)?.en, textKnown);
  }
  const word = { wordToTranslate: '„Thema“?', contextMessage: '' };
  assert.deepEqual(await ask('contextTranslation', word), { translation: 'topic' });
  assert.deepEqual(await ask('contextTranslation', { wordToTranslate: 'Quark' }), {
    translation: '',
  });
  assert.deepEqual(await ask('generateExampleSentence', { targetWordLearnLanguage: 'idee' }), {
    exampleSentenceLearnLanguage: 'Das ist eine gute Idee.',
    exampleSentenceKnownLanguage: "That's a good idea.",
  });
  const gaps = await ask('generateFillInTheBlanks', { wordToFill: ['Zeit', 'Quark'] });
  const [{ incorrectOptions, ...gap }, ...more] = gaps as unknown as [Record<string, string[]>];
  assert.deepEqual(
    [gap, more],
    [
      {
        sentence: 'Ich brauche noch etwas _.',
        answer: 'Zeit',
        sentenceTranslationComplete: 'I need a little more time.',
      },
      [],
    ],
  );
  assert.ok((incorrectOptions?.length ?? 0) >= 2 && !incorrectOptions?.includes('Zeit'));
  assert.equal(await ask('feedbackForConversation', {}), 400);
});
