import { conversationType } from '@/core/config/constants';
import type { PreChatParams } from '@/core/navigation/routeParams';
import type { Chat } from '@/core/records/chat';
import { capitalizeFirstLetter } from '@/core/utils/text';
import type { TextLookup } from '@/i18n/text';

/** The chat's topic in the words of whoever described the scene. */
const topicOf = (chat: Chat | undefined) =>
  chat?.conversationHandling?.isCustomConversation
    ? chat.conversationHandling.description?.about
    : undefined;

/** Whether it is the placement. After a reload only the chat itself may tell. */
export const isPlacement = (params: PreChatParams, chat?: Chat): boolean =>
  params.isTrial === true || chat?.conversationType === conversationType.PLACEMENT;

/** What the screen before a chat calls it, as far as the chat is there. */
export function getHeading(t: TextLookup, params: PreChatParams, chat?: Chat): string {
  const topic = params.isCustomScene && topicOf(chat);
  if (topic) return topic;
  if (isPlacement(params, chat)) return t('components.ChatCard.chatTitle.', 'placement');
  const name = (params.chat ?? chat)?.conversationName ?? '';
  return params.isShared ? name : capitalizeFirstLetter(name);
}

export function getSubtitle(t: TextLookup, params: PreChatParams, chat?: Chat): string | undefined {
  if (isPlacement(params, chat)) {
    return t('components.ChatCard.chatDescription.', 'placement');
  }
  const isOwnScene = params.isCustomScene || chat?.conversationType === conversationType.CUSTOM;
  return isOwnScene ? undefined : topicOf(chat);
}
