import { platformGetDoc, platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { type Chat, readChat } from '@/core/records/chat';
import { getChatDocument } from '../data/chatRecords';

/** A practised skill before and after the conversation, from 0 to 1. */
export type SkillChange = NonNullable<Chat['skillProgress']>[number];

/** Milliseconds that the backend gets for its assessment. */
const ASSESSMENT_WAIT_MS = 10000;

/**
 * Waits until the backend has assessed the conversation. Without an assessment `onSettled` gets
 * nothing. The returned function ends the waiting.
 */
export function awaitSkillProgress(
  chatId: string,
  onSettled: (skills?: SkillChange[]) => void,
): () => void {
  const chat = getChatDocument(chatId);
  let isOver = false;
  let stopListening = () => {};

  function end() {
    isOver = true;
    clearTimeout(timer);
    stopListening();
  }
  function settle(skills?: SkillChange[]) {
    if (isOver) return;
    end();
    onSettled(skills);
  }
  function fail(reason: unknown) {
    if (!isOver) console.error('The conversation has no assessment:', reason);
    settle();
  }
  /** What the device remembers is of an earlier visit. */
  function listen(hasMemory: boolean) {
    stopListening = platformOnSnapshotDocument(chat, {
      next(snapshot) {
        const skills = readChat(snapshot)?.skillProgress;
        if (snapshot.fromCache && (hasMemory || !snapshot.exists)) return;
        if (!snapshot.exists) fail('Chat fetched does not exist');
        // A conversation can have no skills. An assessment that only now comes without any has failed.
        else if (skills?.length === 0) fail('it is empty.');
        else if (skills) settle(skills);
      },
      error: fail,
    });
  }

  const timer = setTimeout(() => fail('it takes too long.'), ASSESSMENT_WAIT_MS);
  platformGetDoc(chat).then((snapshot) => {
    const skills = readChat(snapshot)?.skillProgress;
    if (skills && !snapshot.fromCache) settle(skills);
    else if (!isOver) listen(skills !== undefined);
  }, fail);
  return end;
}
