import type { StoredChat, StoredMessage } from '~/services/src/partner/conversation.ts';
import type { Services } from '~/services/src/server.ts';
import { callBackend } from './backend.ts';
import type { Tools } from './page.ts';

export type Learner = Awaited<ReturnType<typeof meetLearner>>;

/** A learner who writes to the database as the app does, with the genuine client. */
export async function meetLearner(fb: Tools, services: Services, name: string) {
  const client = fb.connect({ port: services.port, name });
  const { user } = await fb.signInAnonymously(client.auth);
  const { uid } = user;
  const token = await user.getIdToken();
  const chatAt = (path: string) => fb.doc(client.db, path);
  const messagesOf = (path: string): StoredMessage[] =>
    services.records
      .list<StoredMessage>(`${path}/messages`)
      .map(({ data }) => data)
      .sort((a, b) => a.totalMsgsAtGeneration - b.totalMsgsAtGeneration);

  return {
    uid,
    token,
    client,
    messagesOf,
    chatOf: (path: string) => services.records.get<StoredChat>(path) as StoredChat,

    async ask(route: string, body: object) {
      return callBackend(services, route, { token, body });
    },

    async createChat(fields: object = {}): Promise<string> {
      const body = { learnLanguage: 'deDE', knownLanguage: 'enUS', conversationLevel: 'A1' };
      const route = 'POST /v3/chat/magicWoods';
      const { answer } = await callBackend(services, route, {
        token,
        body: { ...body, ...fields },
      });
      return `chatsNBT/${answer.response}`;
    },

    /** Hands the chat over: the fields of the app's partial update. */
    update: (path: string, fields: object) =>
      fb.updateDoc(chatAt(path), { lastEditedBy: 'clientSide', ...fields }),

    remove: (path: string) => fb.deleteDoc(chatAt(path)),

    /** One turn as the app writes it: the message, then the hand-over. Gives the message's id. */
    async say(path: string, text: string, { state = 'loading', ...fields }: SayOptions = {}) {
      const before = messagesOf(path);
      const id = fields.id ?? `${uid}${before.length}${Date.now()}`;
      const to = fields.to ?? 'ai_conversationpartner';
      const content = { type: uid, [to === 'ai_tutor' ? 'textKnown' : 'textLearn']: text };
      const totalMsgsAtGeneration = before.length;
      const message = { id, from: uid, to, content, totalMsgsAtGeneration, isUnsafe: false };
      const extra = {
        ...(fields.isMockMessage && { isMockMessage: true }),
        ...(fields.id && { isPredefinedMessage: true }),
      };
      const now = fb.serverTimestamp();
      await fb.setDoc(fb.doc(client.db, `${path}/messages/${id}`), {
        ...message,
        ...extra,
        createdAt: now,
        updatedAt: now,
      });
      await fb.updateDoc(chatAt(path), {
        lastEditedBy: 'clientSide',
        lastSender: uid,
        currentReceiver: fields.receiver ?? to,
        messageState: state,
        temporaryTranscriptMessages: [{ ...message, ...extra }],
        [`numberOfMessages.${uid}`]: fb.increment(1),
        'numberOfMessages.total': before.length + 1,
      });
      return id;
    },
  };
}

interface SayOptions {
  /** Of a prepared turn, which keeps its own. */
  id?: string;
  state?: string;
  to?: 'ai_conversationpartner' | 'ai_tutor';
  /** Of a scripted line: whom the chat names as the one to answer. */
  receiver?: string;
  isMockMessage?: boolean;
}

/** Waits until the function gives something; fails after the time. */
export async function until<Value>(
  look: () => Value | undefined | false | null,
  milliseconds = 8000,
): Promise<Value> {
  const end = Date.now() + milliseconds;
  for (;;) {
    const value = look();
    if (value) return value;
    if (Date.now() > end) throw new Error(`Nothing came within ${milliseconds} ms: ${look}`);
    await sleep(20);
  }
}

export const sleep = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
