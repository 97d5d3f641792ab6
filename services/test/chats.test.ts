/*
 * Runs the chat, scene, tutor and referral endpoints on one server that keeps its data in memory.
 * Two learners, met once before the tests, send requests with `ask`; the tests then read the
 * outcome through `chatOf` and `messagesOf`, or straight from `services.records`. Server, learners
 * and stored chats are shared by the tests in this file, so what one test leaves behind is there
 * for the next. The assertions therefore address a chat by the id in the answer, or compare with a
 * count taken just before. The last test and the one on whole words check tables and texts and
 * need no learner.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { accentToLanguage, languageToLocale } from '@/i18n/languages.ts';
import { sceneSuggestions } from '@/i18n/locales/en/sceneSuggestions.ts';
import { loadLocale } from '@/i18n/text.ts';
import { getFirstNSkillsFromLevel } from '@/learning/curriculum.ts';
import { skillDefinition } from '@/learning/curriculumTables.ts';
import { isSafe } from '../src/backend/chat/safety.ts';
import type { StoredChat } from '../src/partner/conversation.ts';
import { topicIds, topicTitles } from '../src/partner/texts/topicTitles.ts';
import { topicOfSkill } from '../src/partner/topics.ts';
import { type Services, startServices } from '../src/server.ts';
import { type Learner, meetLearner, until } from './support/learner.ts';
import { closeClients, loadClient } from './support/nodeClient.ts';
import type { Tools } from './support/page.ts';

/**
 * The download address and the direct lookup in the last test both use this name, so they look
 * into the same bucket.
 */
const BUCKET = 'talvora-local-images';

let fb: Tools;
let services: Services;
let ann: Learner;
let ben: Learner;

// The order matters: a learner can be met only once both the client and the running server exist.
before(async () => {
  fb = await loadClient();
  services = await startServices({ dataFile: ':memory:' });
  ann = await meetLearner(fb, services, 'ann');
  ben = await meetLearner(fb, services, 'ben');
});

after(async () => {
  await closeClients(fb);
  await services.stop();
});

const languages = { learnLanguage: 'frFR', knownLanguage: 'deDE' };

/**
 * The given elements are spread last and win over the empty defaults. `{ about: 'swords',
 * conversationPartner: 'a wizard' }` thus keeps an empty location and roleplay, while `about` has
 * no default and must come from the caller.
 */
const customScene = (elements: object) => ({
  customSceneElements: { conversationPartner: '', location: '', roleplay: '', ...elements },
  creationKnownLanguage: 'enUS',
  creationLearnLanguage: 'frFR',
  conversationLevel: 'A2',
});

/** Fetches the file in the client's two steps; gives its type. */
async function fetchPicture(path: string): Promise<string | null> {
  // The path is encoded as a whole, slashes included, because the object's name has to be a single
  // segment of the address.
  const file = `http://localhost:${services.port}/v0/b/${BUCKET}/o/${encodeURIComponent(path)}`;
  const headers = { Authorization: `Firebase ${ann.token}` };
  // The first request carries ann's token and gives the file's description with its download
  // token. The second sends no header and gets the bytes by that download token alone.
  const { downloadTokens } = await (await fetch(file, { headers })).json();
  const response = await fetch(`${file}?alt=media&token=${downloadTokens}`);
  return response.headers.get('content-type');
}

test('a personalized chat is ready at once: scene, skills, tasks, picture and opening', async () => {
  const body = { ...languages, conversationLevel: 'A2', isGuidedConversation: true };
  const { answer } = await ann.ask('POST /v3/chat/magicWoods', body);
  const path = `chatsNBT/${answer.response}`;
  const chat = ann.chatOf(path);
  // The default only satisfies the type; the title checks below compare with the titles of
  // whichever topic the chat has.
  const { topic = 'plans' } = chat;
  assert.deepEqual(chat.userIds, [ann.uid]);
  assert.deepEqual(
    [chat.userId, chat.conversationType, chat.completed, chat.learnLanguage, chat.knownLanguage],
    [ann.uid, 'personalized', false, 'frFR', 'deDE'],
  );
  // The name is in the known language, German here, while the opening message further down must
  // contain the French title of the same topic.
  assert.equal(chat.conversationName, topicTitles.deDE?.[topic]);
  assert.deepEqual([chat.isTrialConversation, chat.isLastUserMessagePredefined], [false, true]);
  assert.ok(chat.skills?.every((id) => getFirstNSkillsFromLevel('A2', 5).includes(id)));
  assert.ok(chat.tasks?.length === 3 && chat.tasks.every((task) => task.achieved === false));
  // The task text is in the known language too, and the level A2 is what the chat was requested
  // with.
  assert.ok(chat.tasks[2]?.taskText.includes('mindestens 5 Wörtern'));
  assert.ok(chat.created instanceof Date && chat.aiGender && chat.conversationHandling);
  assert.equal(await fetchPicture(`images/custom/${chat.img}`), 'image/png');

  const [opening, ...more] = ann.messagesOf(path);
  assert.ok(opening?.content.textLearn?.includes(topicTitles.frFR?.[topic] ?? '?'));
  assert.deepEqual(more, []);
  // The opening alone is not enough: one prepared message, from the learner, must already lie
  // below the chat.
  const prepared = services.records.list<{ from: string; exerciseData: object }>(
    `${path}/predefinedMessages`,
  );
  assert.equal(prepared.length, 1);
  assert.equal(prepared[0]?.data.from, ann.uid);
});

// Six chats cover the cases, in the order of `left`: waiting, finished, ben's, Italian, begun, and
// the new one. Only the first may go.
test('waiting chats of the language go when the caller asks for it; finished, begun and others stay', async () => {
  const paths = await Promise.all([ann.createChat(), ann.createChat(), ben.createChat()]);
  const other = await ann.createChat({ learnLanguage: 'itIT' });
  const begun = await ann.createChat();
  await ann.say(begun, 'Bonjour.');
  // Written straight into the store, so the second chat counts as finished without being played
  // through.
  services.records.write({ update: paths[1] ?? '', data: { completed: true } });
  const next = await ann.createChat({ cleanUnfinishedConversations: true });
  const left = [...paths, other, begun, next].map((path) => Boolean(ann.chatOf(path)));
  assert.deepEqual(left, [false, true, true, true, true, true]);
  // Deleting the chat record must also take along what lies below it, such as its messages.
  assert.deepEqual(services.records.below(paths[0] ?? ''), []);
});

test('a placement chat waits for the script; its name is in the learner’s language', async () => {
  const account = { knownLanguage: 'deDE', mainLanguage: 'enUS', isAnonymous: true };
  await ann.ask('POST /v3/user/account', { ...account, isEmailSignup: false });
  // The request says English, but the account says German. The German name expected below shows
  // that the account's known language decides.
  const inEnglish = { learnLanguage: 'enUS', knownLanguage: 'enUS' };
  const { answer } = await ann.ask('POST /v3/chat/exploringWorlds', inEnglish);
  const path = `chatsNBT/${answer.response}`;
  assert.equal(ann.chatOf(path).conversationName, 'Einen neuen Freund treffen');
  const { conversationType, isTrialConversation, tasks, img } = ann.chatOf(path);
  assert.deepEqual([conversationType, isTrialConversation], ['placement', true]);
  assert.ok(tasks?.length);
  assert.deepEqual(ann.messagesOf(path), []);
  assert.equal(await fetchPicture(`images/predefined/${img}`), 'image/png');

  // New languages and the state `loading` arrive in one write. The server answers with the first
  // message some time later, hence the wait, and the name then follows the chat's new known
  // language, Spanish.
  await ann.update(path, { knownLanguage: 'esES', learnLanguage: 'frFR', messageState: 'loading' });
  await until(() => ann.messagesOf(path).length === 1);
  assert.equal(ann.chatOf(path).conversationName, 'Encuentro con un nuevo amigo');
});

test('a scene of the learner’s own: safe ones become chats, unsafe ones do not', async () => {
  const create = async (elements: object) => {
    const { answer } = await ann.ask('POST /v3/chat/customScene', customScene(elements));
    return answer;
  };
  // Renamed, since `isSafe` is already the imported function.
  const { isSafe: safe, chatId } = await create({
    about: 'swords',
    conversationPartner: 'a wizard',
  });
  assert.equal(safe, true);
  const chat = ann.chatOf(`chatsNBT/${chatId}`);
  assert.deepEqual([chat.conversationType, chat.conversationName], ['custom', 'swords']);
  const { description } = chat.conversationHandling ?? {};
  assert.deepEqual([description?.about, description?.conversationPartner], ['swords', 'a wizard']);
  assert.match(ann.messagesOf(`chatsNBT/${chatId}`)[0]?.content.textLearn ?? '', /swords/);

  // A scene of 18,000 characters must still give a chat that can be talked in. The three messages
  // awaited are the opening, the learner's greeting and the reply.
  const story = await create({ about: 'Once upon a time. '.repeat(1000) });
  const path = `chatsNBT/${story.chatId}`;
  await ann.say(path, 'Bonjour !');
  await until(() => ann.messagesOf(path).length === 3);

  // Counted after the two accepted scenes, so the comparison at the end shows that neither the
  // refused nor the empty one left a chat behind.
  const count = services.records.list('chatsNBT').length;
  assert.deepEqual(await create({ about: 'fucking' }), { isSafe: false });
  assert.equal((await create({ about: '' })).chatId, undefined);
  assert.equal(services.records.list('chatsNBT').length, count);
});

test('a scene is judged by whole words, and not by what they mean in another language', async () => {
  // Joined into one long text, so a single false alarm among the suggestions fails the check; the
  // message then names the learned language.
  const prepared = Object.values(sceneSuggestions).flatMap(Object.values).join(', ');
  for (const accent of Object.keys(topicTitles))
    assert.ok(isSafe(prepared, 'enUS', accent), accent);

  for (const accent of Object.keys(topicTitles)) {
    const { helpers } = await loadLocale(languageToLocale(accentToLanguage[accent] ?? 'english'));
    const scenes = Object.values(helpers?.sceneBuilder ?? {}).flatMap(Object.values);
    // The lower bound guards against a locale without scenes: `?? {}` would give an empty list,
    // and nothing would have been judged.
    assert.ok(scenes.length > 300 && isSafe(scenes.join(', '), accent, 'enUS'), accent);
  }

  // Text, known language, learned language, verdict. "slut" passes for a Swedish speaker, to whom
  // it means "finished", but not for an English speaker learning German. "fuck" is refused even
  // where neither language is English, and the Japanese case must be found although no spaces mark
  // the words.
  const cases: [string, string, string, boolean][] = [
    ['Cum comand o cafea', 'roRO', 'enUS', true],
    ['Mjölken är slut', 'svSE', 'enUS', true],
    ['Comer e beber cerveja', 'enUS', 'ptBR', true],
    ['a slut', 'enUS', 'deDE', false],
    ['fuck', 'svSE', 'deDE', false],
    ['I am hungry', 'enUS', 'trTR', true],
    ['我的奶奶', 'cmnCN', 'enUS', true],
    ['帝国の支配者', 'jaJP', 'enUS', true],
    ['セックスについて', 'jaJP', 'enUS', false],
    ['ein Arschloch', 'enUS', 'deDE', false],
    ['une pute', 'frFR', 'deDE', false],
  ];
  for (const [text, known, learn, safe] of cases)
    assert.equal(isSafe(text, known, learn), safe, text);
});

test('a shared scene is copied without a word of the other’s conversation', async () => {
  const { answer } = await ann.ask('POST /v3/chat/customScene', customScene({ about: 'chess' }));
  const original = `chatsNBT/${answer.chatId}`;
  // Gives the original a message that holds ann's name and comes from her, which the copy must not
  // contain.
  await ann.say(original, 'Bonjour, je suis Ann.');
  const copy = await ben.ask('POST /v3/chat/oldAdventure', { chatId: answer.chatId });
  const path = `chatsNBT/${copy.answer.chatId}`;
  const chat: StoredChat = ben.chatOf(path);
  assert.deepEqual([chat.userIds, chat.conversationName], [[ben.uid], 'chess']);
  assert.equal(chat.img, ann.chatOf(original).img);
  // Just the opening is there; the original has at least ann's message besides.
  assert.equal(ben.messagesOf(path).length, 1);
  // Searching the serialized chat and messages finds her id in whatever field it might have
  // slipped into.
  assert.ok(!JSON.stringify([chat, ben.messagesOf(path)]).includes(ann.uid));
  const typeOfCopy = async (chatId: unknown) => {
    const { answer: made } = await ben.ask('POST /v3/chat/oldAdventure', { chatId });
    return ben.chatOf(`chatsNBT/${made.chatId}`).conversationType;
  };
  const placement = await ann.ask('POST /v3/chat/exploringWorlds', languages);
  // `createChat` gives the path `chatsNBT/<id>`, whereas the endpoint wants the bare id.
  const [, personalized] = (await ann.createChat()).split('/');
  assert.equal(await typeOfCopy(placement.answer.response), 'custom', 'it has no skills to show');
  assert.equal(await typeOfCopy(personalized), 'personalized');
  const unknown = await ben.ask('POST /v3/chat/oldAdventure', { chatId: 'unknown' });
  assert.equal(unknown.status, 404);
});

test('tutors have a portrait and stay; referral codes are known or invalid', async () => {
  // The account record has to exist first, as the chosen tutor is read back from it below.
  services.records.write({ set: `userAccount/${ann.uid}`, data: { userId: ann.uid } });
  const choose = () => ann.ask('POST /v3/user/sageSmith', { learnLanguage: 'frFR' });
  const { tutorDescription } = (await choose()).answer as {
    tutorDescription: { imageName: string };
  };
  assert.equal(await fetchPicture(`images/tutors/${tutorDescription.imageName}`), 'image/png');
  assert.deepEqual(services.records.get(`userAccount/${ann.uid}`)?.tutor, tutorDescription);
  // A second request must give the tutor already stored, not choose another.
  assert.deepEqual((await choose()).answer, { tutorDescription });

  const check = async (code: string) => (await ann.ask('POST /v3/user/alliance', { code })).answer;
  // The blanks around the code are ignored. Unknown, empty and path-like codes get the ordinary
  // answer `invalid` instead of an error.
  assert.deepEqual(await check(' friend '), { status: 'friends-of-talvora' });
  for (const code of ['nobody', '', '../x'])
    assert.deepEqual(await check(code), { status: 'invalid' });
});

test('every skill has a topic, every topic a title in 23 languages and a picture', async () => {
  // Several skills may share a topic, so the set merges them. Comparing both sorted lists fails
  // for a topic without a skill as well as for a skill whose topic is not listed.
  const topics = new Set(Object.keys(skillDefinition).map(topicOfSkill));
  assert.deepEqual([...topics].sort(), [...topicIds].sort());
  assert.equal(Object.keys(topicTitles).length, 23);
  for (const [accent, titles] of Object.entries(topicTitles)) {
    const texts = Object.values(titles);
    // Empty titles are filtered out and equal ones fall together in the set, so either makes the
    // size smaller than the number of topics.
    assert.equal(new Set(texts.filter((title) => title)).size, topicIds.length, accent);
  }
  // The result is not looked at; the check is that the lookup does not throw for a topic's
  // picture.
  for (const topic of topicIds) services.files.describe(BUCKET, `images/custom/${topic}.png`);
});
