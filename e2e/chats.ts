/*
 * Signs a new learner in on the page, and gives functions that write, read, finish and remove
 * chats over HTTP, past that page. They share one token and a map from the names of chats to their
 * ids, so write has to run before the others can find a chat by its name. Tests can so change a
 * chat from elsewhere, or compare what the screen shows with what is stored.
 */
import type { Page } from './fixtures';
import { PASSWORD, post, type Services, signInNewLearner } from './learner';

const MINUTE = 60_000;
const project = 'projects/talvora-local/databases/(default)/documents';

/** Signs a new learner in, and gives the way to write their chats from elsewhere. */
export async function signInWithChats(page: Page, services: Services, language = 'esES') {
  const { address, backendPort } = services;
  const email = await signInNewLearner(page, services, language);
  const login = `${address}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword`;
  // The same learner signs in once more, apart from the page, for a token that these requests can
  // carry.
  const { idToken } = await post(login, { email, password: PASSWORD });
  // Names have to differ within a test: writing one again points it to the new chat, and the older
  // one can no longer be reached.
  const ids = new Map<string, string>();

  const createChat = async () => {
    const route = 'talvora-local/europe-west1/apiv3/v3/chat/magicWoods';
    const languages = { learnLanguage: language, knownLanguage: 'enUS', conversationLevel: 'A1' };
    return (await post(`http://localhost:${backendPort}/${route}`, languages, idToken)).response;
  };
  // The mask lists just the given fields, so the rest of the document stays as the backend made
  // it.
  const change = (name: string, fields: Record<string, object>) => ({
    update: { name: `${project}/chatsNBT/${ids.get(name)}`, fields },
    updateMask: { fieldPaths: Object.keys(fields) },
  });
  const commit = (writes: object[]) => post(`${address}/v1/${project}:commit`, { writes }, idToken);

  return {
    /** The first name is the newest chat, a minute old; each other one is a minute older. */
    async write(names: string[], completed: boolean) {
      const created = await Promise.all(names.map(createChat));
      // Promise.all keeps the order of the names, so each id meets its own name whichever chat was
      // ready first.
      for (const [place, name] of names.entries()) ids.set(name, created[place]);
      const time = (place: number) => new Date(Date.now() - (place + 1) * MINUTE).toISOString();
      await commit(
        names.map((name, place) =>
          change(name, {
            conversationName: { stringValue: name },
            completed: { booleanValue: completed },
            created: { timestampValue: time(place) },
          }),
        ),
      );
    },
    /** The stored messages of a chat, oldest first. */
    async read(name: string): Promise<StoredMessage[]> {
      const structuredQuery = {
        from: [{ collectionId: 'messages' }],
        orderBy: [{ field: { fieldPath: 'totalMsgsAtGeneration' } }],
      };
      const chat = `${address}/v1/${project}/chatsNBT/${ids.get(name)}`;
      const rows: Row[] = await post(`${chat}:runQuery`, { structuredQuery }, idToken);
      // A query that finds nothing still answers with a row, but one without a document. Dropping
      // it makes an empty chat an empty list.
      return rows.flatMap(({ document }) => (document ? toMessage(document.fields) : []));
    },
    finish: (name: string) => commit([change(name, { completed: { booleanValue: true } })]),
    remove: (name: string) => commit([{ delete: `${project}/chatsNBT/${ids.get(name)}` }]),
  };
}

type StoredMessage = { sender: string; text?: string; correction?: string };

type Text = { stringValue: string };
type Fields = { from: Text; content: { mapValue: { fields: Partial<Record<string, Text>> } } };
type Row = { document?: { fields: Fields } };

const senders: Record<string, string> = { ai_conversationpartner: 'partner', ai_tutor: 'tutor' };

/**
 * A sender that the table doesn't know counts as the learner. The text in the language being
 * learned goes first, and a missing correction stays undefined, which tells it from an empty one.
 */
function toMessage({ from, content }: Fields): StoredMessage {
  const { textLearn, textKnown, correction } = content.mapValue.fields;
  return {
    sender: senders[from.stringValue] ?? 'learner',
    text: (textLearn ?? textKnown)?.stringValue,
    correction: correction?.stringValue,
  };
}
