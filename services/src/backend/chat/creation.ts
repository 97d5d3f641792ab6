import { randomUUID } from 'node:crypto';
import type { ChatDescription, ConversationType } from '@/core/records/chat.ts';
import type { LevelId } from '@/core/records/levels.ts';
import { aiNames } from '@/i18n/aiNames.ts';
import { PARTNER, type StoredChat } from '~/services/src/partner/conversation.ts';
import { createPartnerTurn } from '~/services/src/partner/partnerTurn.ts';
import { pickOne } from '~/services/src/partner/replies.ts';
import { createTasks } from '~/services/src/partner/tasks.ts';
import type { TopicId } from '~/services/src/partner/texts/topicTitles.ts';
import { tutorTexts } from '~/services/src/partner/texts/tutorTexts.ts';
import { titleOf } from '~/services/src/partner/topics.ts';
import type { Records } from '~/services/src/stores/records.ts';

/** What a new chat is about: one of the prepared topics, or the learner's own words. */
export interface Scene {
  conversationType: ConversationType;
  learnLanguage: string;
  knownLanguage: string;
  conversationLevel: LevelId;
  topic?: TopicId;
  skills?: string[];
  /** Only for a scene without a topic. */
  description?: ChatDescription;
  img?: string;
  /** Somebody else has played it before. */
  isShared?: boolean;
  isGuided?: boolean;
}

/** Whose chats, and in which collection. */
export type ChatOwner = { records: Records; caller: { uid: string }; chats: string };

/** Stores a chat for the caller and gives its id. The partner has spoken already, but for placements. */
export function createChat({ records, caller, chats }: ChatOwner, scene: Scene): string {
  const id = randomUUID();
  const path = `${chats}/${id}`;
  const chat = describeChat(caller.uid, scene);
  const isPlacement = scene.conversationType === 'placement';
  const opening = isPlacement ? [] : createPartnerTurn({ path, chat, messages: [] });
  const spoken = isPlacement ? 0 : 1;
  const numberOfMessages = { total: spoken, [caller.uid]: 0, [PARTNER]: spoken };
  records.write({ set: path, data: { ...chat, numberOfMessages } }, ...opening);
  return id;
}

function describeChat(uid: string, scene: Scene): StoredChat {
  const { conversationType, learnLanguage, knownLanguage, conversationLevel, topic } = scene;
  const aiGender = pickOne(['MALE', 'FEMALE'] as const) ?? 'FEMALE';
  const name = pickOne(aiNames[learnLanguage]?.[aiGender] ?? []);
  const describe = (accent: string): ChatDescription => ({
    // A placement's language may still change, and the partner's role would stay as it is.
    ...(conversationType !== 'placement' && { conversationPartner: tutorTexts[accent]?.role }),
    ...(topic && { about: titleOf(topic, accent) }),
    ...scene.description,
    name,
  });
  const description = describe(knownLanguage);
  return {
    userIds: [uid],
    userId: uid,
    learnLanguage,
    knownLanguage,
    conversationType,
    conversationLevel,
    topic,
    completed: false,
    created: new Date(),
    img: scene.img ?? `${topic ?? 'ownScene'}.png`,
    isTrialConversation: conversationType === 'placement',
    isShared: scene.isShared ?? false,
    conversationName: description.about,
    skills: scene.skills ?? [],
    tasks: createTasks(knownLanguage, conversationLevel),
    aiGender,
    conversationHandling: {
      // The onboarding gives the partner a name of the chosen language, but only where this is true.
      isCustomConversation: conversationType === 'custom' || conversationType === 'placement',
      description,
      descriptionEN: describe('enUS'),
    },
    temporaryTranscriptMessages: [],
    waitingForLLM: { counter: 0, lastAmountPredefinedMessages: 0 },
    isLastUserMessagePredefined: scene.isGuided ?? false,
  };
}
