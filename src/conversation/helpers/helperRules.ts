import type { ChatTask } from '@/core/records/chat';
import { flattenArray } from '@/core/utils/records';
import { type HelperID, helperIDs } from './helperIDs';

const { taskList, translate, hint, feedback, share } = helperIDs;

/** The helpers that have a badge, the most useful first. */
export function getBadgeOrder(chat: { hasTasks: boolean; canTranslate: boolean }): HelperID[] {
  const others = [...(chat.canTranslate ? [translate] : []), hint, feedback, share];
  return chat.hasTasks ? [taskList, ...others] : [...others, taskList];
}

/** Big screens have room for a helper that is always open. */
export function getInitialHelper(isBig: boolean, hasTasks: boolean): HelperID | undefined {
  if (!isBig) return undefined;
  return hasTasks ? taskList : translate;
}

/** What stands before the title of the task list, such as "1/3 ". */
export function countTasks(tasks: ChatTask[]): string {
  const all = flattenArray<ChatTask>(tasks);
  return all.length > 0 ? `${all.filter((task) => task.achieved).length}/${all.length} ` : '';
}
