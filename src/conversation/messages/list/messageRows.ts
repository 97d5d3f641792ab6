import { aiInChat } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';

/** A row of the list; without a message it holds the place of the reply that is awaited. */
export type MessageRow = {
  key: string;
  message?: ChatMessage;
  isBottomRow: boolean;
  isInLastTwoMessages: boolean;
  shouldShowSingleWordTranslation: boolean;
  hidePersonName: boolean;
  hasScenePicture: boolean;
};

type ChatState = {
  /** Newest first, as the rows are. */
  messages: ChatMessage[];
  loadingResponse: boolean;
  /** The placement chat. */
  isTrial: boolean;
  talkingToTutor: boolean;
};

const LOADING_ROW_KEY = '-42';

/** What the list shows, from the bottom upwards. */
export function getMessageRows(chat: ChatState): MessageRow[] {
  const { messages, isTrial } = chat;
  const isBeforeStart = isTrial && messages.length < 2;
  const loadingResponse = chat.loadingResponse && !isBeforeStart;
  const scene = isBeforeStart ? undefined : findSceneStart({ ...chat, loadingResponse });
  const rowsBelow = loadingResponse ? 1 : 0;

  const rows = messages.map((message, position): MessageRow => {
    const row = position + rowsBelow;
    return {
      key: message.id,
      message,
      isBottomRow: row === 0,
      isInLastTwoMessages: row < 2,
      shouldShowSingleWordTranslation: position < 2,
      hidePersonName: !loadingResponse && messages[position + 1]?.from === message.from,
      hasScenePicture: message === scene,
    };
  });
  if (!loadingResponse) return rows;
  return [{ ...loadingRow, hasScenePicture: scene === 'reply' }, ...rows];
}

const loadingRow: MessageRow = {
  key: LOADING_ROW_KEY,
  isBottomRow: true,
  isInLastTwoMessages: true,
  shouldShowSingleWordTranslation: false,
  hidePersonName: false,
  hasScenePicture: false,
};

/** Where the talk with the partner begins; the reply that is awaited may be the beginning. */
function findSceneStart(chat: ChatState): ChatMessage | 'reply' | undefined {
  const { messages, loadingResponse, talkingToTutor } = chat;
  const oldest = messages.at(-1);
  if (!oldest) return loadingResponse ? 'reply' : undefined;
  if (oldest.from !== aiInChat.AI_TUTOR) return oldest;

  const first = messages.findLast(({ from }) => from === aiInChat.AI_CONVERSATIONPARTNER);
  return first ?? (loadingResponse && !talkingToTutor ? 'reply' : undefined);
}
