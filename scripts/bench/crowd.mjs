/**
 * Whether the local services stay as quick among many learners as among few. It needs no browser and
 * no build, and runs alone: node --import tsx scripts/bench/crowd.mjs
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { startServices } from '~/services/src/server.ts';
import { loadClient } from '~/services/test/support/nodeClient.ts';
import { writeChat } from './conversation.mjs';
import { median, now } from './stopwatch.mjs';

const CHATS = 10;
const MESSAGES = 10;
const ROUNDS = 60;

/** What Home asks for: the chats that wait, and the first page of those that are over. */
function homeQueries(fb, db, uid) {
  const { and, or, where } = fb;
  const own = [where('userIds', 'array-contains', uid), where('learnLanguage', '==', 'esES')];
  const ofType = (type, completed) =>
    and(where('conversationType', '==', type), where('completed', '==', completed));
  const newest = (count, filter) =>
    fb.query(
      fb.collection(db, 'chatsNBT'),
      and(...own, filter),
      fb.orderBy('created', 'desc'),
      fb.limit(count),
    );
  const custom = where('conversationType', '==', 'custom');
  return [
    newest(3, and(where('knownLanguage', '==', 'enUS'), ofType('personalized', false))),
    newest(10, or(custom, ofType('personalized', true), ofType('placement', true))),
  ];
}

/** Gives the learner a chat that is open, and others that are over. */
function writeChats(services, uid) {
  const [open, ...over] = Array.from({ length: CHATS }, () => writeChat(services, uid, MESSAGES));
  services.records.write(...over.map(({ path }) => ({ update: path, data: { completed: true } })));
  return open;
}

/** Services with so many learners, one of whom is at work while another one looks at Home. */
async function gather(fb, folder, learners) {
  const services = await startServices({ dataFile: join(folder, `${learners}.sqlite`) });
  for (let other = 2; other < learners; other += 1) writeChats(services, `learner${other}`);
  const meet = async (name) => {
    const { auth, db } = fb.connect({ port: services.port, name: `${name}${learners}` });
    const { uid } = (await fb.signInAnonymously(auth)).user;
    return { db, chat: writeChats(services, uid), queries: homeQueries(fb, db, uid) };
  };
  const [learner, onlooker] = [await meet('learner'), await meet('onlooker')];
  for (const query of onlooker.queries) fb.onSnapshot(query, () => {});

  let hear;
  const messages = fb.collection(learner.db, `${learner.chat.path}/messages`);
  const newest = fb.query(messages, fb.orderBy('totalMsgsAtGeneration', 'desc'), fb.limit(6));
  await new Promise((resolve) => {
    hear = resolve;
    fb.onSnapshot(newest, () => hear());
  });
  return {
    async home() {
      const [open, over] = await Promise.all(learner.queries.map(fb.getDocsFromServer));
      if (open.size + over.size !== CHATS) throw new Error('Home has not found its chats.');
    },
    /** Like the partner's, it changes the chat as well, for which Home listens. */
    reply: (round) =>
      new Promise((resolve) => {
        hear = resolve;
        services.records.write({ update: learner.chat.path, data: { messageState: `${round}` } });
        learner.chat.reply(MESSAGES + round);
      }),
    async stop() {
      await Promise.all([learner, onlooker].map(({ db }) => fb.terminate(db)));
      await services.stop();
    },
  };
}

/** The times of both, among few and among many; they take turns, so that both bear the same load. */
export async function measureCrowd() {
  const fb = await loadClient();
  const folder = mkdtempSync(join(tmpdir(), 'talvora-crowd-'));
  const crowds = { few: await gather(fb, folder, 10), many: await gather(fb, folder, 1000) };
  const times = { home: { few: [], many: [] }, reply: { few: [], many: [] } };
  try {
    for (let round = 0; round < ROUNDS; round += 1) {
      const sizes = round % 2 ? ['few', 'many'] : ['many', 'few'];
      for (const [step, taken] of Object.entries(times)) {
        for (const size of sizes) {
          const start = now();
          await crowds[size][step](round);
          taken[size].push(now() - start);
        }
      }
    }
    return times;
  } finally {
    await Promise.all(Object.values(crowds).map((crowd) => crowd.stop()));
    rmSync(folder, { recursive: true, force: true });
  }
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  for (const [step, taken] of Object.entries(await measureCrowd())) {
    const [few, many] = [median(taken.few), median(taken.many)];
    const detail = `${many.toFixed(1)} ms among 1,000 against ${few.toFixed(1)} ms among 10`;
    console.log(`${step}: ${(many / few).toFixed(2)} times, ${detail}`);
  }
  process.exit(0);
}
