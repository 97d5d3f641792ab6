import type { UserAccount } from '@/core/records/account.ts';
import type { StoredChat } from '~/services/src/partner/conversation.ts';
import { exportTranscript } from '~/services/src/transcript/transcriptRoute.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, route } from '../route.ts';
import { createChat, type Scene } from './creation.ts';
import { createPersonalizedChat, findChats, isWaiting } from './nextChat.ts';
import { isSafe } from './safety.ts';

export const chatRoutes: Routes = {
  'POST /v3/chat/magicWoods': route('personalizedChat', createNextChat),
  'POST /v3/chat/exploringWorlds': route('placementChat', createPlacementChat),
  'POST /v3/chat/customScene': route('customChat', createCustomChat),
  'POST /v3/chat/oldAdventure': route('chatCopy', copyChat),
  'POST /v3/chat/transcriptExport': route('transcript', exportTranscript),
};

function createNextChat(context: RouteContext<'personalizedChat'>): object {
  const { cleanUnfinishedConversations, isGuidedConversation: isGuided, ...course } = context.body;
  if (cleanUnfinishedConversations) {
    // The learner may have opened one of them since they asked.
    const isUntouched = ({ numberOfMessages }: StoredChat) =>
      !numberOfMessages?.[context.caller.uid];
    const left = findChats(context, course.learnLanguage).filter(
      ({ data }) => isWaiting(data) && isUntouched(data),
    );
    context.records.write(...left.map(({ path }) => ({ remove: path })));
  }
  return { response: createPersonalizedChat(context, { ...course, isGuided }) };
}

function createPlacementChat(context: RouteContext<'placementChat'>): object {
  const { records, caller, body } = context;
  // A visitor's is asked for in English, before the app has read the new account.
  const account = records.get<UserAccount>(`userAccount/${caller.uid}`);
  const response = createChat(context, {
    ...body,
    knownLanguage: account?.knownLanguage ?? body.knownLanguage,
    conversationType: 'placement',
    conversationLevel: 'A1',
    topic: 'meeting',
  });
  return { response };
}

/** The learner describes the scene in their own words. */
function createCustomChat(context: RouteContext<'customChat'>): object {
  const { body } = context;
  const { creationLearnLanguage: learnLanguage, creationKnownLanguage: knownLanguage } = body;
  const description: Record<string, string> = Object.fromEntries(
    Object.entries(body.customSceneElements).filter(([, text]) => text),
  );
  const texts = Object.values(description);
  if (!texts.every((text) => isSafe(text, knownLanguage, learnLanguage))) {
    return { isSafe: false };
  }
  const chatId = createChat(context, {
    conversationType: 'custom',
    learnLanguage,
    knownLanguage,
    conversationLevel: body.conversationLevel,
    ...(description.about ? { description } : { topic: 'freeTime' }),
    isGuided: body.isGuidedConversation,
  });
  return { isSafe: true, chatId };
}

/** A chat of the caller's own with the scene of another. Whoever knows the id has been given the scene. */
function copyChat(context: RouteContext<'chatCopy'>): object {
  const { records, caller, chats, body } = context;
  const original = records.get<StoredChat>(`${chats}/${body.chatId}`);
  if (!original) throw new ServiceError('NOT_FOUND', 'There is no such scene any more.', 404);
  const account = records.get<UserAccount>(`userAccount/${caller.uid}`);
  const { topic, skills, img, conversationLevel = 'A1' } = original;
  const { name, ...description } = original.conversationHandling?.description ?? {};
  const scene: Scene = {
    // The screen after a personalized chat shows its skills, and a placement has none.
    conversationType: skills?.length ? 'personalized' : 'custom',
    learnLanguage: account?.mainLanguage ?? original.learnLanguage,
    knownLanguage: account?.knownLanguage ?? original.knownLanguage,
    conversationLevel,
    topic,
    skills,
    img,
    isShared: true,
    ...(!topic && { description: { about: original.conversationName, ...description } }),
  };
  return { chatId: createChat(context, scene) };
}
