import type { MessageActionsDict } from '@/conversation/script/scriptContext';
import { compareMessages, isConfirmed } from '@/core/chat/messageOrder';
import type { ChatMessage } from '@/core/records/message';

const isSame = (a: ChatMessage, b: ChatMessage) => JSON.stringify(a) === JSON.stringify(b);

/**
 * The shown messages with the newest ones as the server has them; both lists are newest first.
 * What the server doesn't know yet stays where it is. What it should have sent but didn't was
 * deleted elsewhere. A message that hasn't changed stays the same object, so that it isn't redrawn.
 */
export function mergeMessages(
  shown: ChatMessage[],
  newest: ChatMessage[],
  actionsDict: MessageActionsDict,
): ChatMessage[] {
  const oldest = newest.at(-1);
  if (!oldest) return shown;

  const known = new Map(shown.map((message) => [message.id, message]));
  const confirmed = newest.map((stored) => {
    const message = withLiveActions(stored, actionsDict);
    const former = known.get(message.id);
    return former && isSame(former, message) ? former : message;
  });
  const ids = new Set(newest.map(({ id }) => id));
  const others = shown.filter(
    (message) =>
      !ids.has(message.id) &&
      (!isConfirmed(message) || message.totalMsgsAtGeneration <= oldest.totalMsgsAtGeneration),
  );
  const merged = [...confirmed, ...others].sort((a, b) => compareMessages(b, a));
  const isUnchanged =
    merged.length === shown.length && merged.every((message, place) => message === shown[place]);
  return isUnchanged ? shown : merged;
}

/** The shown messages without those that the whole chat, as the server has it, lacks. */
export function withoutDeleted(shown: ChatMessage[], all: ChatMessage[]): ChatMessage[] {
  const ids = new Set(all.map(({ id }) => id));
  const left = shown.filter((message) => ids.has(message.id) || !isConfirmed(message));
  return all.length === 0 || left.length === shown.length ? shown : left;
}

/**
 * Whether the newest messages reach back to one that shows already, in the same place. If not,
 * more has happened on another device than they tell.
 */
export function joinsShownMessages(shown: ChatMessage[], newest: ChatMessage[]): boolean {
  const oldest = newest.at(-1);
  if (!oldest) return true;
  const known = shown.find(({ id }) => id === oldest.id);
  return (
    known?.totalMsgsAtGeneration === oldest.totalMsgsAtGeneration &&
    isConfirmed(known) === isConfirmed(oldest)
  );
}

/** The database holds only the captions of answer elements. */
function withLiveActions(message: ChatMessage, actionsDict: MessageActionsDict): ChatMessage {
  const live = actionsDict[message.id];
  return live ? { ...message, content: { ...message.content, actions: live.actions } } : message;
}
