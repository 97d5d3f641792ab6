import { shortenString } from '@/core/utils/text.ts';
import type { RecordWrite } from '../stores/records.ts';
import {
  type Conversation,
  createMessage,
  learnerOf,
  learnerTurns,
  PARTNER,
  type StoredMessage,
  textsOfPartner,
} from './conversation.ts';
import { createExercise } from './exercises.ts';
import { partnerLines } from './lines.ts';
import { openWith, pickOne, replyTo } from './replies.ts';
import { titleOf } from './topics.ts';

/** As much of a description as somebody would say in one breath. */
const LONGEST_SCENE = 300;

/** What the scene is called in the language that is learnt; a scene of the learner's own keeps its words. */
function sceneOf({ chat }: Conversation): string {
  const { topic, learnLanguage, conversationHandling, conversationName = '' } = chat;
  if (topic) return titleOf(topic, learnLanguage);
  return shortenString(conversationHandling?.description?.about || conversationName, LONGEST_SCENE);
}

function nextLine(conversation: Conversation): string {
  const { learnLanguage } = conversation.chat;
  const said = textsOfPartner(conversation);
  if (said.length === 0) return openWith(sceneOf(conversation), learnLanguage);
  const answered = learnerTurns(conversation).at(-1)?.content.textLearn ?? '';
  return replyTo(answered, learnLanguage, said);
}

/**
 * The partner's next message, and with it the turn that guided learners are to take then. Learners
 * can change to guided mode at any time, so every chat has one.
 */
export function createPartnerTurn(conversation: Conversation): RecordWrite[] {
  const { path, messages } = conversation;
  const message = createMessage(conversation, PARTNER, { textLearn: nextLine(conversation) });
  const prepared = prepareLearnerTurn({ ...conversation, messages: [...messages, message] });
  const writes = [{ set: `${path}/messages/${message.id}`, data: { ...message } }];
  if (!prepared) return writes;
  return [...writes, { set: `${path}/predefinedMessages/${prepared.id}`, data: { ...prepared } }];
}

function prepareLearnerTurn(conversation: Conversation): StoredMessage | undefined {
  const { learnLanguage, knownLanguage } = conversation.chat;
  const turns = learnerTurns(conversation);
  const said = new Set(turns.map(({ content }) => content.textLearn));
  const replies = (partnerLines[learnLanguage]?.learnerReplies ?? []).map(({ text, en }, place) => {
    const known = partnerLines[knownLanguage]?.learnerReplies[place]?.text;
    return { textLearn: text, textKnown: known ?? en };
  });
  const reply =
    pickOne(replies.filter(({ textLearn }) => !said.has(textLearn))) ?? pickOne(replies);
  if (!reply) return undefined;
  const exerciseData = createExercise(reply.textLearn, learnLanguage, turns.length);
  return { ...createMessage(conversation, learnerOf(conversation.chat), reply), exerciseData };
}
