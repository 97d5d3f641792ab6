import type { ChatTask } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';

/**
 * The chat's tasks, with those achieved that one of the messages has fulfilled. The chat's own ticks
 * don't count: they may stem from a conversation that has been started anew or taken back since.
 */
export function tickTasks(tasks: ChatTask[] = [], messages: ChatMessage[]): ChatTask[] {
  const fulfilled = new Set(messages.map(({ content }) => content.taskFulfilled));
  return tasks
    .map((task, place) => ({ ...task, achieved: fulfilled.has(place) }))
    .filter(({ taskText }) => taskText);
}
