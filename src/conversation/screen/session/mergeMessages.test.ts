import { Timestamp } from 'firebase/firestore';
import type { ChatMessage, ChatMessageAction } from '@/core/records/message';
import { mergeMessages } from './mergeMessages';

/** A message as the server has it. Its name gives its place in the chat: "c" is the third. */
const stored = (name: string, content: ChatMessage['content'] = {}) =>
  ({
    id: name,
    totalMsgsAtGeneration: name.charCodeAt(0) - 97,
    createdAt: Timestamp.fromMillis(1000),
    content,
  }) as ChatMessage;

/** The same before the server knows it. */
const sent = (name: string) => ({ ...stored(name), createdAt: null });

const idsOf = (messages: ChatMessage[]) => messages.map(({ id }) => id).join('');

test.each<[string, ChatMessage[], ChatMessage[], string]>([
  ['the first messages', [], [stored('b'), stored('a')], 'ba'],
  ['a reply', [stored('b'), stored('a')], [stored('c'), stored('b')], 'cba'],
  ['nothing', [stored('b'), stored('a')], [], 'ba'],
  ['an own message that was underway', [sent('c'), stored('b')], [stored('c'), stored('b')], 'cb'],
  ['news from before an own message', [sent('c'), stored('b')], [stored('b'), stored('a')], 'cba'],
  [
    'a reply that crossed an own message',
    [sent('c'), stored('b')],
    [stored('d'), stored('b')],
    'dcb',
  ],
  [
    'later ones than a message that was never written',
    [sent('c'), stored('b'), stored('a')],
    [stored('e'), stored('d'), stored('b')],
    'edcba',
  ],
  ['a window that has moved on', [stored('b'), stored('a')], [stored('f'), stored('e')], 'feba'],
  [
    'a chat that was taken back elsewhere',
    [stored('d'), stored('c'), stored('b'), stored('a')],
    [stored('b'), stored('a')],
    'ba',
  ],
])('%s: nothing is lost, doubled or out of order', (_, shown, newest, expected) => {
  expect(idsOf(mergeMessages(shown, newest, {}))).toBe(expected);
});

test('scripted messages get their answer elements back', () => {
  const actions: ChatMessageAction[] = [{ element: 'button', action: jest.fn(), text: 'Yes' }];
  const [line] = mergeMessages([sent('a')], [stored('a', { actions: ['Yes'] })], {
    a: { actions },
  });
  expect(line?.content.actions).toBe(actions);
});

test('only what has changed is drawn anew', () => {
  const shown = [stored('c'), stored('b'), stored('a')];
  expect(mergeMessages(shown, [stored('c'), stored('b')], {})).toBe(shown);

  const merged = mergeMessages(shown, [stored('c', { correction: 'C' }), stored('b')], {});
  expect(merged[0]?.content.correction).toBe('C');
  expect(merged.slice(1)).toEqual([shown[1], shown[2]]);
  expect(merged[1]).toBe(shown[1]);
});
