import { createContext, createRef, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** What all messages of the open chat share. */
export type Conversation = {
  /** The view around the list. */
  containerRef: RefObject<ViewInstance | null>;
  aiName?: string;
  aiRole?: string;
  /** The partner's voice. */
  ttsGender?: string;
  /** Keeps one voice through the chat. */
  randomSessionHash?: number;
  tooltipVisible: boolean;
  micStartListening?: () => void;
};

export const ConversationContext = createContext<Conversation>({
  containerRef: createRef(),
  tooltipVisible: false,
});
