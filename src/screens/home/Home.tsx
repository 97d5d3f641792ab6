import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fetchNewChat } from '@/conversation/data/chatCreation';
import { conversationType } from '@/core/config/constants';
import { TEST_IDS } from '@/core/config/dataNames';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { showToast } from '@/ui/dialogs/toast';
import { useIsCrampedByKeyboard } from '@/ui/keyboard/useRoom';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { WelcomeSheet } from '../welcome/WelcomeSheet';
import { ChatCard } from './ChatCard';
import { ChatHistoryConnector } from './ChatHistoryConnector';
import { ChatsView } from './ChatsView';
import { MOST_OPEN_CHATS } from './chats/homeQueries';
import { useHomeChats } from './chats/useHomeChats';
import { useNewChatWatch } from './chats/useNewChatWatch';
import {
  HOME_PROGRESS_HEADER_HEIGHT,
  HomeProgressHeader,
  type HomeProgressHeaderHandle,
} from './HomeProgressHeader';
import { useLinkRouting } from './links/useLinkRouting';
import { ParallaxScrollView } from './ParallaxScrollView';
import { PerformanceBanner } from './PerformanceBanner';
import { useFirstVisit } from './useFirstVisit';

/** Where learners start: their open conversations, the past ones, and how far they have come. */
export function Home() {
  const t = useText();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const isFreeMode = useAtomValue(freeModeAtom);
  const chats = useHomeChats(isFocused);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [bannerHeight, setBannerHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [isCovered, setCovered] = useState(false);
  const { openChats, numberOfPastChats } = chats;

  async function requestChat() {
    if (!userAccount) return;
    const isGuidedChat = !isFreeMode;
    await fetchNewChat({ user, userAccount, cleanConversationList: false, isGuidedChat });
  }

  async function createNewChatCard() {
    if (!openChats || openChats.length < MOST_OPEN_CHATS) return requestChat();
    const limit = { maxUnfinishedConvos: MOST_OPEN_CHATS };
    showToast({ type: 'info', text1: t('screens.home.', 'maxUnfinishedConvos', limit) });
  }

  const header = useRef<HomeProgressHeaderHandle>(null);
  useEffect(() => {
    if (!isFocused) header.current?.closeDropdown();
  }, [isFocused]);

  useLinkRouting();
  useFirstVisit(isFocused);
  useNewChatWatch({
    isFocused,
    isNeeded:
      !chats.hasFailed && !chats.isNewcomer && chats.history.length > 0 && openChats?.length === 0,
    request: requestChat,
  });

  const headerHeight = HOME_PROGRESS_HEADER_HEIGHT + bannerHeight;
  const belowHeader = isBigScreen(width)
    ? { paddingTop: headerHeight + SPACER_SIZE.md }
    : { marginTop: HOME_PROGRESS_HEADER_HEIGHT + SPACER_SIZE.xl + top, paddingTop: bannerHeight };
  const withoutHeader = { marginTop: top, paddingTop: bannerHeight };
  const isHeaderHidden = useIsCrampedByKeyboard();
  // Only a big screen places its cards by the measured height.
  const isRoomKnown = contentHeight > 0 || !isBigScreen(width);
  const hasChats = numberOfPastChats > 0 || Boolean(openChats?.length);
  return (
    <View style={styles.screen}>
      <WelcomeSheet isFocused={isFocused} />
      <PerformanceBanner
        isFocused={isFocused}
        setDegradedPerformanceBannerHeight={setBannerHeight}
      />
      <HomeProgressHeader
        ref={header}
        offsetTop={bannerHeight}
        maxDropdownHeight={contentHeight}
        onToggle={setCovered}
      />
      {chats.hasFailed ? (
        <ConnectionProblem />
      ) : (
        <View
          testID={TEST_IDS.HOME_SCREEN}
          inert={isCovered}
          aria-hidden={isCovered}
          // Under another screen the browser reports no height; the lists have to stay as they are.
          onLayout={({ nativeEvent: { layout } }) =>
            layout.height && setContentHeight(layout.height)
          }
          style={[styles.content, isHeaderHidden ? withoutHeader : belowHeader]}
        >
          <ParallaxScrollView scrollY={scrollY} />
          {isRoomKnown && hasChats && (
            <ChatsView
              // After a chat, and in another language, the view starts at the newest conversation.
              key={chats.loadKey}
              chats={chats}
              room={contentHeight - headerHeight - SPACER_SIZE.xxl}
              scrollY={scrollY}
              onNewChatRequested={createNewChatCard}
            />
          )}
          {!hasChats && <Placement chatId={chats.placementChatId} />}
        </View>
      )}
    </View>
  );
}

/** The first conversation, which finds out the learner's level. */
function Placement({ chatId }: { chatId?: string }) {
  const t = useText();
  const theme = useTheme();
  const list = useRef<ScrollViewInstance>(null);
  const color = theme['text-hint-color'];
  return (
    <ScrollView
      ref={list}
      // In a low window the start button matters most.
      onLayout={() => list.current?.scrollToEnd({ animated: false })}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.placement}
    >
      <Text category="s1" center color={color} style={styles.description}>
        {t('screens.home.', 'placementDescription')}
      </Text>
      <ChatHistoryConnector height={SPACER_SIZE.xxl * 1.5} isRound color={color} />
      <ChatCard isCarouselCard chatType={conversationType.PLACEMENT} chatId={chatId} />
    </ScrollView>
  );
}

function ConnectionProblem() {
  const t = useText();
  const theme = useTheme();
  return (
    <View role="alert" style={styles.center}>
      <Icon
        name="error-outline"
        pack={iconPackEnum.material}
        size={SPACER_SIZE.xxxl}
        color={theme['color-primary-300']}
      />
      <Text category="s1" center style={styles.description}>
        {t('screens.home.', 'connectionError')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  placement: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: SPACER_SIZE.sm,
  },
  description: { margin: SPACER_SIZE.md, maxWidth: 480 },
});
