import type { Documents } from '../firestore/documents.ts';
import { isChat } from '../rules/learnerRules.ts';

/** Deletes the messages of deleted chats: nobody could reach them any more, not even their owner. */
export function removeMessagesWithChats(documents: Documents): void {
  documents.onCommit(({ changes }) => {
    const left = changes
      .filter(({ name, after }) => after === null && isChat(name))
      .flatMap(({ name }) => documents.below(name));
    if (left.length > 0) documents.commit(left.map(({ name }) => ({ delete: name })));
  });
}
