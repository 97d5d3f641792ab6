import type { Documents } from '../firestore/documents.ts';
import { collectionOf, shelfOf } from '../firestore/shelves.ts';
import { isChat } from '../rules/learnerRules.ts';

/** Deletes what is of no use without its chat: the messages, and the links that open its scene. */
export function cleanUpAfterChats(documents: Documents): void {
  const linksTo = (chat: string) => {
    const chats = collectionOf(chat);
    const links = `${collectionOf(chats)}/shortenedUrls`;
    const id = chat.slice(chats.length + 1);
    return documents.onShelf(shelfOf(links, 'linkData.conversationId', id));
  };
  documents.onCommit(({ changes }) => {
    const left = changes
      .filter(({ name, after }) => after === null && isChat(name))
      .flatMap(({ name }) => [...documents.below(name), ...linksTo(name)]);
    if (left.length > 0) documents.commit(left.map(({ name }) => ({ delete: name })));
  });
}
