import { isDevelopment } from '@/core/config/flags';
import { getAppBaseUrl } from '@/core/utils/addresses';

/** The chat's address in the web app, with a parameter that says what the link is for. */
export function getDesktopUrlFromConversation(chatId: string, key: string, value: string): string {
  const query = new URLSearchParams({ [key]: value, conversationId: chatId });
  return `${getAppBaseUrl(isDevelopment(), false)}/home?${query}`;
}
