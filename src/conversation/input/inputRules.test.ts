import type { ChatMessage, ChatMessageAction } from '@/core/records/message';
import { isInputShown } from './inputRules';

const say = (from: string, actions?: ChatMessage['content']['actions']) =>
  ({ from, to: 'ai_conversationpartner', content: { actions } }) as ChatMessage;

const reply = say('ai_conversationpartner');
const own = say('ann');
const question = say('ai_tutor', [{ element: 'button', action() {} } as ChatMessageAction]);
const oldQuestion = say('ai_tutor', ['Continue']);

test.each([
  { what: 'a reply', messages: [reply], isShown: true },
  { what: 'buttons to answer with', messages: [question, own], isShown: false },
  { what: 'an answer by button', messages: [own, question], isShown: false },
  { what: 'the reply to it', messages: [reply, own, question], isShown: true },
  { what: 'buttons of an earlier visit', messages: [oldQuestion, own], isShown: true },
  {
    what: "another device's buttons after its own",
    messages: [oldQuestion, question],
    isShown: true,
  },
  { what: 'the way out', messages: [reply], isOver: true, isShown: true },
  {
    what: 'six placement turns',
    messages: [reply, ...Array(6).fill(own)],
    isPlacement: true,
    isShown: true,
  },
  {
    what: 'all placement turns',
    messages: [reply, ...Array(7).fill(own)],
    isPlacement: true,
    isShown: false,
  },
  {
    what: 'the way out of a placement',
    messages: [reply],
    isPlacement: true,
    isOver: true,
    isShown: false,
  },
])(
  'the input with $what: $isShown',
  ({ messages, isPlacement = false, isOver = false, isShown }) => {
    const conversation = { messages, isPlacement, uid: 'ann', hasFinishFooterAction: isOver };
    expect(isInputShown(conversation)).toBe(isShown);
  },
);
