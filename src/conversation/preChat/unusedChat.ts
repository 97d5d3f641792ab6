import { platformGetDoc } from '@/core/platform/cloud/database';
import { readChat } from '@/core/records/chat';
import { getChatDocument } from '../data/chatRecords';
import { deleteConversation } from '../data/messageStore';

type Visit = {
  chatId: string;
  uid: string;
  /** The learner came from a list of chats; else the chat was made for this visit. */
  wasListed: boolean;
};

/** Deletes a custom chat that the learner leaves without ever having written in it. */
export async function deleteUnusedChat({ chatId, uid, wasListed }: Visit): Promise<void> {
  const chat = readChat(await platformGetDoc(getChatDocument(chatId)));
  const written = chat?.numberOfMessages?.[uid] ?? (wasListed ? 1 : 0);
  if (written < 1) await deleteConversation(chatId);
}
