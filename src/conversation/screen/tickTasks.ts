import type { ChatMessage, ChatTask } from '../types';

/** The chat's tasks, with those achieved that one of the messages has fulfilled. */
export function tickTasks(
  tasks: ChatTask[] | undefined,
  messages: ChatMessage[],
): ChatTask[] | undefined {
  const fulfilled = new Set(messages.map(({ content }) => content.taskFulfilled));
  return tasks?.map((task, place) => (fulfilled.has(place) ? { ...task, achieved: true } : task));
}
