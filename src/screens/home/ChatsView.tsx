import { useEffect, useRef, useState } from 'react';
import { type Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { conversationType } from '@/core/config/constants';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { clamp } from '@/core/utils/numbers';
import { isSideways } from '@/ui/controls/useDrag';
import { useRoom } from '@/ui/keyboard/useRoom';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { Carousel } from './Carousel';
import { ChatCard } from './ChatCard';
import { ChatHistoryConnector } from './ChatHistoryConnector';
import { BIG_CARD_HEIGHT, BIG_CARD_WIDTH, SMALL_CARD_SIDE } from './card/cardSizes';
import { type ChatEntry, CUSTOM_SCENE, carouselKeys, chatOf, PLACEMENT } from './chats/chatLists';
import { useCarouselPlace } from './chats/useCarouselPlace';
import type { useHomeChats } from './chats/useHomeChats';
import { HistoryList, type HistoryListHandle } from './HistoryList';
import { Pagination } from './Pagination';

/** With fewer past chats a big screen has room to spare. */
const FEW_PAST_CHATS = 4;

/** A past chat, the dots below it, and room to tell it from the header. */
const NEWEST_PAST_CHAT = SMALL_CARD_SIDE + 56 + SPACER_SIZE.md;

type ChatsViewProps = {
  chats: ReturnType<typeof useHomeChats>;
  /** The height below the header. */
  room: number;
  scrollY: Animated.Value;
  onNewChatRequested: () => Promise<unknown>;
};

/** The open conversations side by side, and above them the past ones. */
export function ChatsView({ chats, room, scrollY, onNewChatRequested }: ChatsViewProps) {
  const { height } = useWindowDimensions();
  const { width } = useRoom();
  const isBig = useIsBigScreen();
  const [focusedId, setFocusedId] = useState<string>();
  const list = useRef<HistoryListHandle>(null);
  const keys = carouselKeys(chats.openChats, chats.isNewcomer);
  const [index, setIndex] = useCarouselPlace(keys);
  const isSpacious = isBig && chats.numberOfPastChats < FEW_PAST_CHATS;
  // The newest past chat stays in view.
  const freeRoom = room - BIG_CARD_HEIGHT - (chats.numberOfPastChats > 0 ? NEWEST_PAST_CHAT : 0);
  const raise = clamp((height - BIG_CARD_HEIGHT) / 5, 0, Math.max(freeRoom, SPACER_SIZE.md));

  // The list is gone, and the next one begins at its lower end.
  useEffect(() => () => scrollY.setValue(0), [scrollY]);

  function renderOpenChat(id: string, place: number) {
    if (id === CUSTOM_SCENE) {
      const showCard = () => setIndex(place);
      return (
        <ChatCard isCarouselCard chatType={conversationType.CUSTOM} onBuilderOpen={showCard} />
      );
    }
    if (id === PLACEMENT) {
      const { placementChatId } = chats;
      return (
        <ChatCard isCarouselCard chatType={conversationType.PLACEMENT} chatId={placementChatId} />
      );
    }
    const entry = chats.openChats?.find((chat) => chat.id === id);
    const isNewest = entry && place === keys.length - 2;
    return (
      <ChatCard
        isCarouselCard
        chatType={conversationType.PERSONALIZED}
        chatId={entry?.id}
        chat={entry && chatOf(entry)}
        onNewChatRequested={isNewest ? onNewChatRequested : undefined}
      />
    );
  }

  function renderHistoryChatItem(entry: ChatEntry, place: number) {
    const chat = chatOf(entry);
    const isFocused = entry.id === focusedId;
    return (
      <View style={styles.pastChat}>
        <ChatCard
          chatId={entry.id}
          chat={chat}
          completed={chat.completed}
          isCardFocused={isFocused}
          onPress={() => setFocusedId(isFocused ? undefined : entry.id)}
          onGrown={() => list.current?.snapToCard(place)}
        />
        <ChatHistoryConnector isLast={place === 0} />
      </View>
    );
  }

  const openChats = (
    <View>
      <Carousel
        data={keys}
        extractKey={(id) => id}
        renderItem={({ item, itemIndex }) => renderOpenChat(item, itemIndex)}
        itemWidth={BIG_CARD_WIDTH + SPACER_SIZE.md}
        contentOffset={(width - BIG_CARD_WIDTH) / 2}
        threshold={80}
        index={index}
        onIndexChange={setIndex}
        shouldCapture={isSideways}
        flatListStyle={styles.carousel}
      />
      {!isSpacious && <Pagination totalItems={keys.length} currentIndex={index} />}
    </View>
  );

  return (
    <HistoryList
      entries={chats.history}
      ref={list}
      renderEntry={renderHistoryChatItem}
      end={openChats}
      paddingBottom={isSpacious ? raise : 0}
      scrollY={scrollY}
      onEndReached={chats.fetchHistoryChats}
    />
  );
}

const styles = StyleSheet.create({
  // Leaves room for the shadows of the cards.
  carousel: { paddingVertical: SPACER_SIZE.smd, marginVertical: -SPACER_SIZE.sm },
  pastChat: { alignItems: 'center' },
});
