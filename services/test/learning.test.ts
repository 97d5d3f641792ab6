/*
 * Plays a learner through conversations and checks what they leave behind: a review, progress in
 * skills, a level, the next chat, a streak and a vocabulary. The tests share one set of services
 * in memory and one learner, so startCourse clears her chats and progress where a test needs a
 * fresh start. Some tests set messageState and wait with until, because the work goes on after the
 * write has returned. Others call assess, prepareNextChat or continueStreak directly, which makes
 * hundreds of chats or months of practice quick to play.
 */
import assert from 'node:assert/strict';
import { after, before, mock, test } from 'node:test';
import { buildInitialUserProgressSkillPerLanguage } from '@/accounts/record/skillSelection.ts';
import type { SkillEntry } from '@/core/records/account.ts';
import type { VocabularyWord } from '@/core/records/progress.ts';
import { getSkillsFromLevel } from '@/learning/curriculum.ts';
import { levelIds } from '@/learning/curriculumTables.ts';
import { prepareNextChat } from '../src/backend/chat/nextChat.ts';
import { assess } from '../src/backend/learning/assessment.ts';
import { continueStreak, type StoredStreak } from '../src/backend/learning/streak.ts';
import {
  type Conversation,
  createMessage,
  readConversation,
  type StoredChat,
} from '../src/partner/conversation.ts';
import { topicIds } from '../src/partner/texts/topicTitles.ts';
import { type Services, startServices } from '../src/server.ts';
import { type Learner, meetLearner, until } from './support/learner.ts';
import { closeClients, loadClient } from './support/nodeClient.ts';
import type { Tools } from './support/page.ts';

let fb: Tools;
let services: Services;
let ann: Learner;

before(async () => {
  services = await startServices({ dataFile: ':memory:' });
  fb = await loadClient();
  ann = await meetLearner(fb, services, 'ann');
});

after(async () => {
  await closeClients(fb);
  await services.stop();
});

type Account = { streak: StoredStreak; skillMetadata: Record<string, SkillEntry> };

const accountOf = () => services.records.get<Account>(`userAccount/${ann.uid}`) as Account;

/**
 * The personalized chats that are not completed. The tests use it to check that exactly one is
 * ready after each conversation.
 */
const waitingChats = () =>
  services.records
    .find<StoredChat>('chatsNBT', 'userIds', ann.uid)
    .filter(({ data }) => data.conversationType === 'personalized' && !data.completed);

function startCourse(progress: Record<string, number> = {}): void {
  const entry = buildInitialUserProgressSkillPerLanguage('A1');
  // Skills named in progress start at the given value; without an argument the entry stays as it
  // was built.
  for (const [id, currentProgress] of Object.entries(progress)) {
    entry.activeSkills[id] = { lastUsedInConversation: 1, currentProgress };
  }
  const languages = { knownLanguage: 'enUS', mainLanguage: 'deDE' };
  const data = { userId: ann.uid, ...languages, skillMetadata: { deDE: entry } };
  const { records } = services;
  const chats = records.find('chatsNBT', 'userIds', ann.uid).map(({ path }) => path);
  const earlier = [...chats, ...records.below(`userProgress/${ann.uid}`)];
  // Old records are removed in the same write that sets the account, so nothing can see the new
  // course beside chats of the earlier one.
  records.write(...earlier.map((remove) => ({ remove })), { set: `userAccount/${ann.uid}`, data });
}

test('a review: the tutor looks back, skills and streak move on', async () => {
  // This skill is close to its end. The others rise from 0 to 0.36, but for this one 1 is expected
  // and not 1.26, so it is complete after one review.
  startCourse({ '4832d490': 0.9 });
  const path = await ann.createChat();
  const { skills = [] } = ann.chatOf(path);
  assert.equal(skills[0], '4832d490');
  // Five messages, the number that the first message of the review must name. The second lacks its
  // capital and full stop, which the review has to correct.
  for (const text of ['Hallo, ich bin Ann.', 'ich mag Kaffee', 'Ja.', 'Nein.', 'Vielleicht.']) {
    await ann.say(path, text, { state: 'loaded' });
  }
  // Taken before feedback is asked for, so that the slice further down holds only the messages of
  // the review.
  const start = ann.messagesOf(path).length;
  await ann.update(path, { messageState: 'giveFeedback' });

  const chat = await until(() => ann.chatOf(path).skillProgress && ann.chatOf(path));
  assert.equal(chat.completed, true);
  assert.deepEqual(
    chat.skillProgress,
    skills.map((id, place) => ({
      id,
      oldProgress: place === 0 ? 0.9 : 0,
      newProgress: place === 0 ? 1 : 0.36,
    })),
  );
  const stored = services.records.list<{ id: string; currentProgress: number }>(
    `userProgress/${ann.uid}/languages/deDE/skills`,
  );
  const progress = stored.map(({ data }) => [data.id, data.currentProgress]);
  assert.deepEqual(
    new Map(progress as [string, number][]),
    new Map(chat.skillProgress?.map(({ id, newProgress }) => [id, newProgress])),
  );

  const { activeSkills, ...entry } = accountOf().skillMetadata.deDE as SkillEntry;
  assert.equal(Object.keys(activeSkills).length, 5);
  // The completed skill leaves the active ones and another takes its place, which keeps their
  // number at 5.
  assert.ok(!('4832d490' in activeSkills) && 'b58eb0fd' in activeSkills, 'the next skill follows');
  assert.equal(activeSkills[skills[1] ?? '']?.currentProgress, 0.36);
  assert.deepEqual(entry, {
    activeLevel: 'A1',
    chatsFinished: 1,
    lowestActivePackIndex: 0,
    lowestActivePackIndexWillUpgradeLevel: false,
  });
  assert.equal(accountOf().streak.streakBuffer?.at(-1), 2);

  // Only the last of the three messages carries this flag, so once it is there the review is whole
  // and can be compared.
  await until(() => ann.messagesOf(path).at(-1)?.content.finalShitSandwhich);
  const review = ann.messagesOf(path).slice(start);
  assert.deepEqual(
    review.map(({ from, content }) => [from, content.stayLoading, content.finalShitSandwhich]),
    [
      ['ai_tutor', true, undefined],
      ['ai_tutor', true, undefined],
      ['ai_tutor', false, true],
    ],
  );
  assert.match(review[0]?.content.textKnown ?? '', /: 5\./);
  assert.match(review[1]?.content.textKnown ?? '', /<b>Ich mag Kaffee\.<\/b>/);

  // Asks for an assessment of a chat that has already had one. It must neither count the chat
  // again nor prepare a second one.
  await ann.update(path, { messageState: 'doAssessment' });
  await ann.say(path, 'Noch etwas.', { state: 'loaded' });
  assert.equal(accountOf().skillMetadata.deDE?.chatsFinished, 1, 'nothing new was said');
  assert.equal(waitingChats().length, 1, 'the next chat, and only one');
});

test('a placement: a level for each turn, and the app counts the chat itself', async () => {
  startCourse();
  const languages = { learnLanguage: 'deDE', knownLanguage: 'enUS' };
  const { answer } = await ann.ask('POST /v3/chat/exploringWorlds', languages);
  const path = `chatsNBT/${answer.response}`;
  const long = 'Ich wohne in Berlin und arbeite dort seit drei Jahren in einem kleinen Café.';
  // Each turn waits for its own level before the next is sent, so the three estimates come in a
  // known order.
  await ann.say(path, 'Ja.', { state: 'correctButDontRespond' });
  await until(() => ann.chatOf(path).estimatedLevels?.length === 1);
  await ann.say(path, long, { state: 'correctButDontRespond' });
  await until(() => ann.chatOf(path).estimatedLevels?.length === 2);
  // The same text as the turn before, but under the id "prepared". It is rated A1 and not B2, so
  // the level doesn't depend on the text alone.
  await ann.say(path, long, { state: 'correctButDontRespond', id: 'prepared' });
  await until(() => ann.chatOf(path).estimatedLevels?.length === 3);
  assert.deepEqual(ann.chatOf(path).estimatedLevels, ['A1', 'B2', 'A1']);
  await ann.update(path, { messageState: 'doAssessment' });
  await until(() => ann.chatOf(path).skillProgress);
  // The assessment leaves this count at 0, though the streak moves on and a next chat is made as
  // usual.
  assert.equal(accountOf().skillMetadata.deDE?.chatsFinished, 0);
  assert.equal(accountOf().streak.streakBuffer?.at(-1), 2);
  const [next, ...more] = waitingChats();
  assert.ok(next && more.length === 0);
  assert.notEqual(next.data.topic, ann.chatOf(path).topic);
});

test('a learner stays for months: scenes take turns, and each level leads to the next', async () => {
  startCourse();
  await ann.createChat();
  const played: StoredChat[] = [];
  const entryOf = () => accountOf().skillMetadata.deDE as SkillEntry;
  while (Object.keys(entryOf().activeSkills).length > 0) {
    const [waiting, ...more] = waitingChats();
    // The bound of 400 chats ends the test with a failure if the skills ever stop advancing;
    // without it the loop would not end.
    assert.ok(waiting && more.length === 0 && played.length < 400);
    const { activeLevel, activeSkills } = entryOf();
    assert.equal(waiting.data.conversationLevel, activeLevel);
    assert.ok(waiting.data.skills?.every((id) => id in activeSkills));
    const conversation = readConversation(services.records, waiting.path) as Conversation;
    for (let turn = 0; turn < 5; turn += 1) {
      conversation.messages.push(createMessage(conversation, ann.uid, { textLearn: 'Ja.' }));
    }
    // The assessment comes first, because it changes the active skills and the level, and the next
    // round demands that the new chat fits them.
    assess(services.records, conversation);
    prepareNextChat(services.records, conversation);
    played.push(waiting.data);
  }
  // A set keeps the order in which values first came, so this also proves that the levels were
  // reached in the order of levelIds.
  assert.deepEqual([...new Set(played.map((chat) => chat.conversationLevel))], levelIds);
  const practised = new Set(played.flatMap(({ skills }) => skills));
  assert.equal(practised.size, levelIds.flatMap(getSkillsFromLevel).length);
  // The first round has as many chats as there are topics and must hold each of them once, so no
  // scene repeats before all were played. topicIds is copied, as sort changes the list itself.
  const firstScenes = played.slice(0, topicIds.length).map(({ topic }) => topic);
  assert.deepEqual(firstScenes.sort(), [...topicIds].sort());
  assert.deepEqual([entryOf().activeLevel, waitingChats().length], ['B3', 1]);
});

test('the streak: two conversations make a day, a day without is bridged, two are not', () => {
  // Feeds each result into the next call, with the clock set to the given time. The clock is reset
  // after each step because it can't be enabled twice.
  const practise = (streak: StoredStreak | undefined, ...times: string[]) =>
    times.reduce((last: StoredStreak | undefined, now) => {
      mock.timers.enable({ apis: ['Date'], now: new Date(now) });
      const next = continueStreak(last);
      mock.timers.reset();
      return next;
    }, streak);
  const [monday, tuesday, wednesday, friday] = ['05-06', '05-07', '05-08', '05-10'];
  // Has no time zone, so it is read as local time and the calendar days come out the same on any
  // machine.
  const at = (day: string, hour: number) => `2024-${day}T${String(hour).padStart(2, '0')}:00`;
  const twice = (day: string, hour = 10) => [at(day, hour), at(day, hour + 1)];
  // Times, current streak, longest streak and the last days of the buffer. Monday and Wednesday
  // done twice give [3, 1, 3]: the empty Tuesday is bridged and the streak is 2. With Wednesday
  // and Thursday empty the buffer ends in 3, 1, 0, 3, and the streak starts again at 1.
  const rows: [string[], number, number, number[]][] = [
    [[at(monday, 10)], 0, 0, [0, 2]],
    [twice(monday), 1, 1, [0, 3]],
    [[...twice(monday), ...twice(monday)], 1, 1, [0, 3]],
    [[...twice(monday), ...twice(tuesday)], 2, 2, [3, 3]],
    [[...twice(monday), ...twice(wednesday, 12)], 2, 2, [3, 1, 3]],
    [[...twice(monday), ...twice(tuesday), ...twice(friday, 12)], 1, 2, [3, 1, 0, 3]],
    // Each time earlier in the day than the last: days of the calendar count, not hours.
    [
      [...twice(monday, 20), ...twice(tuesday, 20), ...twice('05-09', 9), ...twice('05-12', 8)],
      1,
      3,
      [3, 3, 1, 3, 1, 0, 3],
    ],
    [[...twice(monday), at('09-01', 10)], 0, 1, [...Array(27).fill(0), 2]],
  ];
  for (const [times, current, longest, days] of rows) {
    const streak = practise(undefined, ...times);
    assert.deepEqual([streak?.current, streak?.longest], [current, longest], String(times));
    assert.deepEqual(streak?.streakBuffer?.slice(-days.length), days, String(times));
  }
});

test('words of a conversation enter the vocabulary, grow with practice and fade with time', async () => {
  const folder = `userProgress/${ann.uid}/languages/deDE/vocabulary`;
  // The metadata lies in the same folder as the words but is no word, so it is filtered out.
  const words = () =>
    new Map(
      services.records
        .list<VocabularyWord>(folder)
        .filter(({ path }) => !path.endsWith('/metadata'))
        .map(({ data }) => [data.text, data]),
    );
  const parse = (body: object) =>
    ann.ask('POST /py_vocabParsing_2', { learnLanguage: 'deDE', ...body });
  const transcript = [
    { from: ann.uid, content: { textLearn: 'Ich habe eine Idee. Der Hund schläft, Idee!' } },
    { from: 'ai_conversationpartner', content: { textLearn: 'Interessant! Warum?' } },
  ];
  // A starred word is matched without its quotation mark and capital: "„hund" stars Hund. "quark"
  // never occurs in the transcript.
  const body = { function: 'parseTranscript', transcript, favoritedWords: ['„hund', 'quark'] };
  assert.equal((await parse(body)).status, 200);
  assert.ok(services.records.get(`${folder}/metadata`));
  const first = words();
  // Sleeping has no translation. The dog has no example, but a starred word comes in all the same.
  assert.deepEqual([...first.keys()].sort(), [
    'Hund',
    'Idee',
    'der',
    'eine',
    'habe',
    'ich',
    'interessant',
    'quark',
    'warum',
  ]);
  const scoreOf = (text: string) => words().get(text)?.proficiency ?? 0;
  // Ann says Idee twice and habe once, while interessant comes only from the partner, which counts
  // least.
  assert.ok(scoreOf('Idee') > scoreOf('habe') && scoreOf('habe') > scoreOf('interessant'));
  assert.deepEqual([first.get('Hund')?.favorite, first.get('Idee')?.favorite], [true, undefined]);
  assert.deepEqual([first.get('Idee')?.tag, first.get('habe')?.tag], ['NOUN', 'VERB']);

  const before = scoreOf('habe');
  // The capital must not matter, so this raises "habe". Zeit is not in the vocabulary, and
  // practice alone doesn't add it.
  const practised = { word: 'Habe', tag: 'VERB', exerciseCountIncrease: 1 };
  await parse({
    function: 'updateWordProficiency',
    words: [practised, { ...practised, word: 'Zeit' }],
  });
  assert.ok(scoreOf('habe') > before && scoreOf('habe') < 1);
  assert.equal(words().size, first.size);

  const [{ path = '' } = {}] = services.records.list<VocabularyWord>(folder);
  const lastPracticed = new Date(Date.now() - 30 * 24 * 60 * 60 * 1000);
  services.records.write({ update: path, data: { lastPracticed } });
  const text = String(services.records.get(path)?.text);
  // Read after the date was moved back 30 days, so the drop below comes from the new scoring and
  // not from the write itself.
  const fresh = scoreOf(text);
  const scoreAnew = () => ann.ask('POST /updateProficiency', { lang: 'deDE' });
  assert.equal((await scoreAnew()).status, 200);
  assert.ok(scoreOf(text) < fresh && scoreOf(text) > 0);
  // Another device asks as well, and no score has changed since.
  const lastWrite = services.records.get(`${folder}/metadata`);
  await scoreAnew();
  assert.deepEqual(services.records.get(`${folder}/metadata`), lastWrite);
  assert.equal((await parse({ function: 'other' })).status, 400);
});
