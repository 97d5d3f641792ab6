import type { ChatMessage } from '@/core/records/message';
import { isReplyAwaited } from './isReplyAwaited';

const tutor = (content: ChatMessage['content'] = {}) => ({ from: 'ai_tutor', content });
const goesOn = tutor({ stayLoading: true });
const partner = { from: 'ai_conversationpartner', content: {} };

test.each([
  ['the tutor has announced more', [goesOn], true],
  ['its next message says nothing of that', [tutor(), goesOn], true],
  ['it takes that back', [tutor(), tutor({ stayLoading: false }), goesOn], false],
  ['its last feedback has come', [tutor({ finalShitSandwhich: true }), goesOn], false],
  ['somebody else has spoken since', [tutor(), partner, goesOn], false],
])('whether a reply is awaited when %s', (_, newestFirst, expected) => {
  const situation = { uid: 'ann', isPlacement: false, isSigningUp: false };
  expect(isReplyAwaited({ ...situation, messages: newestFirst as ChatMessage[] })).toBe(expected);
});
