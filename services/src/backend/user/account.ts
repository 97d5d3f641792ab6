import type { Chat } from '@/core/records/chat.ts';
import { type RouteContext, readAccent } from '../route.ts';

/** Creates the learner's record. One that is there already stays as it is. */
export function createAccount({ caller, body, records }: RouteContext): object {
  const path = `userAccount/${caller.uid}`;
  const data = {
    userId: caller.uid,
    created: new Date(),
    knownLanguage: readAccent(body, 'knownLanguage'),
    mainLanguage: readAccent(body, 'mainLanguage'),
    isAnonymous: body.isAnonymous === true,
  };
  if (!records.get(path)) records.write({ set: path, data });
  return { userId: caller.uid };
}

/** Removes all that is kept of the learner; the identity goes last, so that a failure can be repeated. */
export function deleteAccount({ caller, records, files, accounts }: RouteContext): object {
  const { uid } = caller;
  const chats = ['chatsNBT', 'chatsDev'].flatMap((collection) =>
    records
      .list<Chat>(collection)
      .filter(({ data }) => data.userIds?.includes(uid))
      .map(({ path }) => path),
  );
  const feedback = records
    .list<{ userId?: string }>('userFeedback')
    .filter(({ data }) => data.userId === uid)
    .map(({ path }) => path);
  const owners = [`userAccount/${uid}`, `userProgress/${uid}`, ...chats, ...feedback];
  const paths = owners.flatMap((path) => [path, ...records.below(path)]);
  records.write(...paths.map((path) => ({ remove: path })));
  files.removeFolder(`transcripts/${uid}`);
  accounts.remove(uid);
  return { deleted: true };
}
