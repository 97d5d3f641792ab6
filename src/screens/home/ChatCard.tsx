import { useNavigation } from '@react-navigation/native';
import { useId, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { conversationType } from '@/core/config/constants';
import { ConversationRoutes } from '@/core/navigation/routes';
import type { Chat, ConversationType } from '@/core/records/chat';
import { useText } from '@/i18n/useText';
import { Card } from '@/ui/base/Card';
import { Text } from '@/ui/base/Text';
import { useGlide } from '@/ui/progress/useGlide';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { CardButtons } from './card/CardButtons';
import { CardPicture } from './card/CardPicture';
import {
  BIG_CARD_HEIGHT,
  BIG_CARD_PADDING,
  BIG_CARD_WIDTH,
  SMALL_CARD_SIDE,
} from './card/cardSizes';
import { getCardTitle, getStartParams } from './card/chatCardRules';
import { NewChatButton } from './card/NewChatButton';
import { SceneBuilderHelper } from './lazyParts';

type ChatCardProps = {
  /** Missing while the chat doesn't exist yet. */
  chatId?: string;
  chat?: Chat;
  chatType?: ConversationType;
  /** A big card that always shows everything. The others are small until they have the focus. */
  isCarouselCard?: boolean;
  isCardFocused?: boolean;
  /** Opens or closes a small card. */
  onPress?: () => void;
  /** A small card has become a big one. */
  onGrown?: () => void;
  /** Asks for one more conversation. */
  onNewChatRequested?: () => Promise<unknown>;
  /** The builder of custom scenes takes the card's place. Perhaps only the card's edge was in sight. */
  onBuilderOpen?: () => void;
  completed?: boolean;
};

const GROWTH_DURATION = 300;
const LABEL_HEIGHT = 20;
const TITLE_LINE = 21;

/** One conversation: to be started, or held before. */
export function ChatCard({
  chatId,
  chat,
  chatType = chat?.conversationType,
  isCarouselCard = false,
  isCardFocused = false,
  onPress,
  onGrown,
  onNewChatRequested,
  onBuilderOpen,
  completed = false,
}: ChatCardProps) {
  const t = useText();
  const theme = useTheme();
  const navigation = useNavigation();
  const [isBuilderOpen, setIsBuilderOpen] = useState(false);
  const isExpanded = isCarouselCard || isCardFocused;
  const [hasExpanded, setHasExpanded] = useState(isExpanded);
  if (isExpanded && !hasExpanded) setHasExpanded(true);
  /** 0 for a small card, 1 for a big one, and everything between while it grows or shrinks. */
  const growth = useGlide(isExpanded ? 1 : 0, {
    duration: GROWTH_DURATION,
    onEnd: isExpanded ? onGrown : undefined,
  });
  const size = useAnimatedStyle(() => ({
    width: interpolate(growth.get(), [0, 1], [SMALL_CARD_SIDE, BIG_CARD_WIDTH]),
    height: interpolate(growth.get(), [0, 1], [SMALL_CARD_SIDE, BIG_CARD_HEIGHT]),
    padding: interpolate(growth.get(), [0, 1], [SPACER_SIZE.md, BIG_CARD_PADDING]),
  }));
  const label = useAnimatedStyle(() => ({
    height: growth.get() * LABEL_HEIGHT,
    opacity: growth.get() ** 3,
  }));

  const card = { chatType, chatId, chat };
  const title = getCardTitle(t, card);
  const titleId = useId();
  const isCustomScene = isCarouselCard && chatType === conversationType.CUSTOM;
  const isOver = completed && chatType === conversationType.PLACEMENT;

  function start() {
    if (isCustomScene) {
      setIsBuilderOpen(true);
      onBuilderOpen?.();
      return;
    }
    const params = getStartParams(card);
    if (params) navigation.navigate(ConversationRoutes.PreChat, params);
  }
  const content = { ...card, growth, onStart: isOver ? undefined : start };

  if (isBuilderOpen) {
    return (
      <View style={styles.builder}>
        <SceneBuilderHelper setStartedCustomScene={setIsBuilderOpen} />
      </View>
    );
  }
  return (
    <Animated.View style={size}>
      <Card pressable={false} radius="xxl" shadow="sm" style={styles.surface} />
      {!isCarouselCard && (
        <Pressable
          role="button"
          aria-label={title}
          aria-expanded={isExpanded}
          onPress={onPress}
          style={styles.surface}
        />
      )}
      {onNewChatRequested && <NewChatButton onPress={onNewChatRequested} />}
      <View style={[styles.content, isExpanded ? styles.open : styles.closed]}>
        <CardPicture {...content} isCustomScene={isCustomScene} />
        <Animated.View style={[styles.label, label]}>
          {chatType && (
            <Text size="sm" weight="bold" color={theme['color-basic-500']}>
              {t('components.ChatCard.', `chatType.${chatType}`)}
            </Text>
          )}
        </Animated.View>
        <View style={styles.title}>
          <Text
            role="heading"
            nativeID={titleId}
            category={isExpanded ? 's1' : 's2'}
            numberOfLines={2}
            center
            style={styles.titleText}
          >
            {title}
          </Text>
        </View>
        {hasExpanded && <CardButtons {...content} titleId={titleId} />}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, marginBottom: 0, borderRadius: CARD_RADIUS.xxl },
  builder: { width: BIG_CARD_WIDTH, minHeight: BIG_CARD_HEIGHT },
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  // Beside the controls the card itself takes the presses.
  open: { pointerEvents: 'box-none' },
  closed: { pointerEvents: 'none' },
  label: { justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
  title: {
    justifyContent: 'center',
    alignSelf: 'stretch',
    marginHorizontal: -SPACER_SIZE.smd,
    height: 2 * TITLE_LINE,
    pointerEvents: 'none',
  },
  // Browsers add the dots of a cut title after centring its line, so they need room beside it.
  titleText: { lineHeight: TITLE_LINE, paddingHorizontal: SPACER_SIZE.smd },
});
