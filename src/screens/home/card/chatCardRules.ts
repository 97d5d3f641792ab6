import { conversationType } from '@/core/config/constants';
import type { PreChatParams } from '@/core/navigation/routeParams';
import type { Chat, ConversationType } from '@/core/records/chat';
import type { TextLookup } from '@/i18n/text';

const { PERSONALIZED, CUSTOM, PLACEMENT } = conversationType;

export type CardChat = { chatType?: ConversationType; chatId?: string; chat?: Chat };

export function getCardTitle(t: TextLookup, { chatType, chat }: CardChat): string {
  if (chatType === PLACEMENT) return t('components.ChatCard.chatTitle.', 'placement');
  if (chat?.conversationName) return chat.conversationName;
  return t('components.ChatCard.chatTitle.', chatType === CUSTOM ? 'custom' : 'waiting');
}

/** What the screen before the chat is opened with; nothing while there is no chat to start. */
export function getStartParams({ chatType, chatId, chat }: CardChat): PreChatParams | undefined {
  if (!chatId) return undefined;
  const params = { backScreen: 'home', isCustomScene: false, chatId };
  if (chatType === PLACEMENT) return { ...params, isTrial: true };
  return chat && { ...params, chat };
}

/** Whether the card still waits for the chat that it stands for. */
export const isWaitingForChat = ({ chatType, chatId }: CardChat) =>
  !chatId && (chatType === PERSONALIZED || chatType === PLACEMENT);
