import { readChat } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';
import { reportOddRecordsTo } from '@/core/records/reading';
import { tickTasks } from './tickTasks';

test('the messages alone tick the tasks, each in its stored place', () => {
  reportOddRecordsTo(() => {});
  const stored = [null, { taskText: 'Greet' }, { taskText: 'Pay', achieved: true }];
  const { tasks } = readChat({ id: 'chat', data: () => ({ tasks: stored }) });
  expect(tickTasks(tasks, [{ content: { taskFulfilled: 1 } } as ChatMessage])).toEqual([
    { taskText: 'Greet', achieved: true },
    { taskText: 'Pay', achieved: false },
  ]);
});
