import { useAtomValue } from 'jotai';
import type { Ref } from 'react';
import { FlatList, View } from 'react-native';
import { chatMessagesAtom } from '../../core/state/chatScreenAtoms';
import { Text } from '../../ui/base/Text';
import type { ButtonAppearance } from '../../ui/controls/buttonLook';
import type { IconPackName } from '../../ui/theme/iconPacks';

/** A button below the newest message, such as the one that ends the conversation. */
export type FooterAction = {
  text: string;
  iconName: string;
  iconPack?: IconPackName;
  appearance: ButtonAppearance;
  action: () => void;
  /** Pressing it counts as skipping the rest. */
  isSkip?: boolean;
  /** It leaves the chat, and so needs no reply that is still awaited. */
  wouldLeave?: boolean;
};

export type ChatMessagesScrollHandle = {
  /** Plays the speech of the newest message. */
  playLastTTS: () => void;
};

/** The words that the learner has starred in this chat. */
export type FavouritedWords = {
  value: string[];
  setValue: (words: string[]) => void;
  valueRef: { readonly current: string[] };
};

export type ChatMessagesScrollProps = {
  ref?: Ref<ChatMessagesScrollHandle>;
  /** A reply is awaited. */
  loadingResponse: boolean;
  /** Asks the backend once more for the reply. */
  retryMessageLoading: () => void;
  /** The placement chat. */
  isTrial?: boolean;
  accountCreationModalVisible: boolean;
  footerAction?: FooterAction | null;
  favouritedWords: FavouritedWords;
  /** The partner's voice. */
  ttsGender?: string;
  /** Keeps one voice through the chat. */
  randomSessionHash?: number;
  aiName?: string;
  aiRole?: string;
  /** Called when a message of the partner has been spoken for the first time. */
  micStartListening?: () => void;
  /** Nothing speaks by itself while a hint is open. */
  tooltipVisible: boolean;
};

/** The messages of the open chat, the newest at the bottom. */
export function ChatMessagesScroll(_props: ChatMessagesScrollProps) {
  const messages = useAtomValue(chatMessagesAtom);
  return (
    <FlatList
      inverted
      data={messages}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View style={{ padding: 8 }}>
          <Text>{item.content.textLearn ?? item.content.textKnown}</Text>
        </View>
      )}
    />
  );
}
