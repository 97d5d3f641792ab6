import type { ChatTask } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';

/** The chat's tasks, with those achieved that one of the messages has fulfilled. */
export function tickTasks(
  tasks: ChatTask[] | undefined,
  messages: ChatMessage[],
): ChatTask[] | undefined {
  const fulfilled = new Set(messages.map(({ content }) => content.taskFulfilled));
  return tasks?.map((task, place) => (fulfilled.has(place) ? { ...task, achieved: true } : task));
}
