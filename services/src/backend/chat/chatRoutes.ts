import type { UserAccount } from '@/core/records/account.ts';
import type { LevelId } from '@/core/records/levels.ts';
import { levelIds } from '@/learning/curriculumTables.ts';
import { learnerOf, type StoredChat } from '~/services/src/partner/conversation.ts';
import { topicOfSkill } from '~/services/src/partner/topics.ts';
import type { Data } from '~/services/src/stores/records.ts';
import { exportTranscript } from '~/services/src/transcript/transcriptRoute.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, readAccent, readId, readText } from '../route.ts';
import { createChat, type Scene } from './creation.ts';
import { isSafe } from './safety.ts';
import { chooseSkills } from './skillChoice.ts';

export const chatRoutes: Routes = {
  'POST /v3/chat/magicWoods': createPersonalizedChat,
  'POST /v3/chat/exploringWorlds': createPlacementChat,
  'POST /v3/chat/customScene': createCustomChat,
  'POST /v3/chat/oldAdventure': copyChat,
  'POST /v3/chat/transcriptExport': exportTranscript,
};

function createPersonalizedChat(context: RouteContext): object {
  const { body } = context;
  const learnLanguage = readAccent(body, 'learnLanguage');
  const conversationLevel = readLevel(body);
  const knownLanguage = readAccent(body, 'knownLanguage');
  if (body.cleanUnfinishedConversations === true) removeUnfinishedChats(context, learnLanguage);
  const skills = chooseSkills(context, { learnLanguage, level: conversationLevel });
  const response = createChat(context, {
    conversationType: 'personalized',
    learnLanguage,
    knownLanguage,
    conversationLevel,
    topic: topicOfSkill(skills[0] ?? ''),
    skills,
    isGuided: body.isGuidedConversation === true,
  });
  return { response };
}

function removeUnfinishedChats(
  { records, caller, chats }: RouteContext,
  learnLanguage: string,
): void {
  const unfinished = records
    .list<StoredChat>(chats)
    .filter(
      ({ data }) =>
        learnerOf(data) === caller.uid &&
        data.learnLanguage === learnLanguage &&
        data.conversationType === 'personalized' &&
        !data.completed,
    );
  records.write(...unfinished.map(({ path }) => ({ remove: path })));
}

function createPlacementChat(context: RouteContext): object {
  const response = createChat(context, {
    conversationType: 'placement',
    learnLanguage: readAccent(context.body, 'learnLanguage'),
    knownLanguage: readAccent(context.body, 'knownLanguage'),
    conversationLevel: 'A1',
    topic: 'meeting',
  });
  return { response };
}

const MOST_CHARACTERS = 300;

/** The learner describes the scene: {about, conversationPartner, location, roleplay}, of which only the first is needed. */
function createCustomChat(context: RouteContext): object {
  const { body } = context;
  const elements = (body.customSceneElements ?? {}) as Data;
  const learnLanguage = readAccent(body, 'creationLearnLanguage');
  const knownLanguage = readAccent(body, 'creationKnownLanguage');
  const about = readText(elements, 'about');
  const optional = Object.fromEntries(
    ['conversationPartner', 'location', 'roleplay'].flatMap((name) => {
      const text = elements[name];
      return typeof text === 'string' && text.trim() !== '' ? [[name, text.trim()]] : [];
    }),
  );
  const texts = [about, ...Object.values(optional)];
  if (texts.some((text) => text.length > MOST_CHARACTERS)) {
    throw new ServiceError('INVALID_ARGUMENT', 'The scene is described in too many words.');
  }
  if (!texts.every((text) => isSafe(text, knownLanguage, learnLanguage))) {
    return { isSafe: false };
  }
  const chatId = createChat(context, {
    conversationType: 'custom',
    learnLanguage,
    knownLanguage,
    conversationLevel: readLevel(body),
    ...(about.trim()
      ? { description: { ...optional, about: about.trim() } }
      : { topic: 'freeTime' }),
    isGuided: body.isGuidedConversation === true,
  });
  return { isSafe: true, chatId };
}

/** A chat of the caller's own with the scene of another. Whoever knows the id has been given the scene. */
function copyChat(context: RouteContext): object {
  const { records, caller, chats, body } = context;
  const original = records.get<StoredChat>(`${chats}/${readId(body, 'chatId')}`);
  if (!original) throw new ServiceError('NOT_FOUND', 'There is no such scene any more.', 404);
  const account = records.get<UserAccount>(`userAccount/${caller.uid}`);
  const { topic, skills, img, conversationLevel = 'A1' } = original;
  const { name, ...description } = original.conversationHandling?.description ?? {};
  const scene: Scene = {
    conversationType: original.conversationType === 'custom' ? 'custom' : 'personalized',
    learnLanguage: account?.mainLanguage ?? original.learnLanguage,
    knownLanguage: account?.knownLanguage ?? original.knownLanguage,
    conversationLevel,
    topic,
    skills,
    img,
    ...(!topic && { description: { about: original.conversationName, ...description } }),
  };
  return { chatId: createChat(context, scene) };
}

function readLevel({ conversationLevel }: Data): LevelId {
  return levelIds.find((level) => level === conversationLevel) ?? 'A1';
}
