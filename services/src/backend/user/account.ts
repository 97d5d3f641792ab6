import type { RouteContext } from '../route.ts';

/** Creates the learner's record. One that is there already stays as it is. */
export function createAccount({ caller, body, records }: RouteContext<'account'>): object {
  const path = `userAccount/${caller.uid}`;
  const data = { ...body, userId: caller.uid, created: new Date() };
  if (!records.get(path)) records.write({ set: path, data });
  return { userId: caller.uid };
}

/** Removes all that is kept of the learner; the identity goes last, so that a failure can be repeated. */
export function deleteAccount({ caller, records, files, accounts }: RouteContext): object {
  const { uid } = caller;
  const found = [
    ...records.find('chatsNBT', 'userIds', uid),
    ...records.find('chatsDev', 'userIds', uid),
    ...records.find('userFeedback', 'userId', uid),
  ];
  const owners = [`userAccount/${uid}`, `userProgress/${uid}`, ...found.map(({ path }) => path)];
  const paths = owners.flatMap((path) => [path, ...records.below(path)]);
  records.write(...paths.map((path) => ({ remove: path })));
  files.removeFolder(`transcripts/${uid}`);
  accounts.remove(uid);
  return { deleted: true };
}
