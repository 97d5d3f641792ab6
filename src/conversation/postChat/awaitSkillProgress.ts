import { platformOnSnapshotDocument } from '@/core/platform/cloud/database';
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
  let isFirstLook = true;

  function end() {
    clearTimeout(timer);
    stopListening();
  }
  function settle(skills?: SkillChange[]) {
    end();
    onSettled(skills);
  }
  function fail(reason: unknown) {
    console.error('The conversation has no assessment:', reason);
    settle();
  }

  const timer = setTimeout(() => fail('it takes too long.'), ASSESSMENT_WAIT_MS);
  const stopListening = platformOnSnapshotDocument(getChatDocument(chatId), {
    next(snapshot) {
      const skills = readChat(snapshot)?.skillProgress;
      // A conversation can have no skills. An assessment that only now comes without any has failed.
      if (skills && (skills.length > 0 || isFirstLook)) settle(skills);
      else if (skills) fail('it is empty.');
      else if (!snapshot.exists && !snapshot.fromCache) fail('Chat fetched does not exist');
      isFirstLook = false;
    },
    error: fail,
  });
  return end;
}
