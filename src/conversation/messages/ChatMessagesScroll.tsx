import { useAtomValue, useSetAtom } from 'jotai';
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import type { ChatMessage } from '@/core/records/message';
import { userAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import type { TTSButtonHandle } from '@/speech/TTSButton';
import { offersAnswers } from '../input/inputRules';
import { ConversationContext } from './ConversationContext';
import { type FooterAction, FooterButton } from './list/FooterButton';
import { LoadingRow } from './list/LoadingRow';
import { MessageList, type MessageListHandle } from './list/MessageList';
import { MessageListRow } from './list/MessageListRow';
import { MicRecommendation } from './list/MicRecommendation';
import { getMessageRows, type MessageRow } from './list/messageRows';
import { ChatTextPopover } from './words/ChatTextPopover';
import { type FavouritedWords, sanitizeWord, toggleFavouriteWord } from './words/favouriteWords';
import { wordPopoverAtom } from './words/wordPopover';

export type ChatMessagesScrollHandle = {
  /** Plays the speech of the newest message. */
  playLastTTS: () => void;
};

type ChatMessagesScrollProps = {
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
export function ChatMessagesScroll({ ref, favouritedWords, ...props }: ChatMessagesScrollProps) {
  const { loadingResponse, isTrial = false, footerAction, accountCreationModalVisible } = props;
  const { aiName, aiRole, ttsGender, randomSessionHash, tooltipVisible, micStartListening } = props;
  const messages = useAtomValue(chatMessagesAtom);
  const talkingToTutor = useAtomValue(talkingToTutorAtom);
  const containerRef = useRef<ViewInstance>(null);
  const newestSpeaker = useRef<TTSButtonHandle>(null);
  const [containerWidth, setContainerWidth] = useState(0);
  const listRef = useOwnMessageInView(messages[0]);
  const closeWord = useWordClosedBy(messages.length, containerWidth);

  const playLastTTS = () => newestSpeaker.current?.playSound();
  useImperativeHandle(ref, () => ({ playLastTTS }));

  const renderRow = ({ key, message, ...row }: MessageRow) =>
    message ? (
      <MessageListRow
        key={key}
        message={message}
        {...row}
        speakerRef={row.isBottomRow ? newestSpeaker : undefined}
      />
    ) : (
      <LoadingRow
        key={key}
        hasScenePicture={row.hasScenePicture}
        isHidden={accountCreationModalVisible}
        retryMessageLoading={props.retryMessageLoading}
      />
    );
  const conversation = {
    containerRef,
    aiName,
    aiRole,
    ttsGender,
    randomSessionHash,
    tooltipVisible,
    micStartListening,
  };
  return (
    <ConversationContext value={conversation}>
      <View
        ref={containerRef}
        collapsable={false}
        onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
        style={{ flex: 1 }}
      >
        <MessageList
          ref={listRef}
          rows={getMessageRows({ messages, loadingResponse, isTrial, talkingToTutor })}
          renderRow={renderRow}
          footer={
            footerAction && !offersAnswers(messages[0]) ? (
              <FooterButton footerAction={footerAction} loadingResponse={loadingResponse} />
            ) : undefined
          }
          onScroll={closeWord}
        />
        <MicRecommendation />
        <ChatTextPopover
          containerWidth={containerWidth}
          isWordFavourited={(word) => favouritedWords.value.includes(sanitizeWord(word))}
          toggleFavourite={(word) =>
            favouritedWords.setValue(toggleFavouriteWord(favouritedWords.valueRef.current, word))
          }
        />
        <PlatformShortcuts keyName="shift+r" onKeyDown={playLastTTS} />
      </View>
    </ConversationContext>
  );
}

/**
 * Closes the word popover. So does every message that comes or goes, and another width, as when a
 * tablet is turned: both move the word.
 */
function useWordClosedBy(messageCount: number, width: number) {
  const setWord = useSetAtom(wordPopoverAtom);
  useEffect(() => () => setWord(null), [messageCount, width, setWord]);
  return () => setWord(null);
}

/** Whoever sends a message while reading older ones wants to see it. */
function useOwnMessageInView(newest?: ChatMessage) {
  const listRef = useRef<MessageListHandle>(null);
  const uid = useAtomValue(userAtom)?.uid;
  const ownId = newest?.from === uid ? newest?.id : undefined;
  useLayoutEffect(() => {
    if (ownId) listRef.current?.scrollToBottom();
  }, [ownId]);
  return listRef;
}
