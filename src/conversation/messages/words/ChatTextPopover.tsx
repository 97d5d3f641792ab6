import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, use, useEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, View } from 'react-native';
import { ttsSpeed } from '@/core/config/constants';
import { isMobile, isWeb } from '@/core/platform/device/device';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { TTSButton } from '@/speech/TTSButton';
import { Icon } from '@/ui/base/Icon';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { Text } from '@/ui/base/Text';
import { Spinner } from '@/ui/progress/Spinner';
import { CARD_PADDING, CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { ConversationContext } from '../ConversationContext';
import { placeWordPopover } from './placeWordPopover';
import { type WordPopoverState, wordPopoverAtom } from './wordPopover';
import { tidyTranslation } from './wordTranslation';

type ChatTextPopoverProps = {
  containerWidth: number;
  isWordFavourited: (word: string) => boolean;
  toggleFavourite: (word: string) => void;
};

/**
 * Tells above the tapped word what it means. A browser reads out only what comes into a place that
 * was there before.
 */
export function ChatTextPopover(props: ChatTextPopoverProps) {
  return (
    <View
      aria-live={isWeb ? 'polite' : undefined}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      <OpenWord {...props} />
    </View>
  );
}

function OpenWord({ containerWidth, ...favourites }: ChatTextPopoverProps) {
  const [singleWordTranslation, setSingleWordTranslation] = useAtom(wordPopoverAtom);
  if (!singleWordTranslation) return null;

  const { messageId, wordIndex, place, status } = singleWordTranslation;
  const card = { word: place, containerWidth };
  if (status === 'loading') {
    return (
      <PopoverCard {...card}>
        <Spinner size="small" />
      </PopoverCard>
    );
  }
  return (
    <PopoverCard
      key={`${messageId} ${wordIndex}`}
      {...card}
      onPress={() => setSingleWordTranslation(null)}
    >
      <Meaning singleWordTranslation={singleWordTranslation} {...favourites} />
    </PopoverCard>
  );
}

type MeaningProps = Omit<ChatTextPopoverProps, 'containerWidth'> & {
  singleWordTranslation: WordPopoverState;
};

function Meaning({ singleWordTranslation, isWordFavourited, toggleFavourite }: MeaningProps) {
  const t = useText();
  const theme = useTheme();
  const { ttsGender, randomSessionHash: voiceHash } = use(ConversationContext);
  const { originalContent, translatedContent } = singleWordTranslation;
  const isFavourite = isWordFavourited(originalContent);
  const meaning = tidyTranslation(translatedContent);
  useEffect(() => {
    // It waits until the phone has said what became of the word.
    if (isMobile) AccessibilityInfo.announceForAccessibilityWithOptions(meaning, { queue: true });
  }, [meaning]);
  return (
    <>
      <View style={styles.texts}>
        <Text category="c1" italics numberOfLines={1}>
          {t('components.ChatMessages.ChatMessage.', 'literalTranslation1')}
        </Text>
        <Text weight="400">{meaning}</Text>
      </View>
      <View aria-live="off" style={styles.buttons}>
        <Icon
          name={isFavourite ? 'star' : 'star-outline'}
          color={theme['text-basic-color']}
          accessibilityLabel={`${t('common.', 'favorite')}: ${originalContent}`}
          aria-pressed={isFavourite}
          onPress={() => toggleFavourite(originalContent)}
        />
        <TTSButton
          text={originalContent}
          speed={ttsSpeed.SLOW}
          gender={ttsGender}
          voiceSessionHash={voiceHash}
          forceSpeakerIcon
        />
      </View>
    </>
  );
}

type PopoverCardProps = Pick<Parameters<typeof placeWordPopover>[0], 'word' | 'containerWidth'> & {
  onPress?: () => void;
  children: ReactNode;
};

/** A card with a pointer at its word. */
function PopoverCard({ word, containerWidth, onPress, children }: PopoverCardProps) {
  const theme = useTheme();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  const color = theme[`background-2-${accent}` as const];
  const setWord = useSetAtom(wordPopoverAtom);
  const [card, setCard] = useState<{ width: number; height: number }>();
  const place = placeWordPopover({ word, containerWidth, card: card ?? { width: 52, height: 52 } });
  const { isAbove, reachesRight, pointAt } = place;
  const isPointerAtCorner = reachesRight || pointAt === card?.width;
  const corner = `border${isAbove ? 'Bottom' : 'Top'}${reachesRight ? 'Left' : 'Right'}Radius`;

  return (
    <Pressable
      {...pointerOnly}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setCard(nativeEvent.layout)}
      style={[
        styles.card,
        { top: place.top, left: place.left, maxWidth: containerWidth - 8, backgroundColor: color },
        { opacity: card ? 1 : 0 },
        isPointerAtCorner && { [corner]: 0 },
      ]}
    >
      <PlatformShortcuts keyName="escape" onKeyDown={() => setWord(null)} />
      {children}
      <View
        style={[
          styles.pointer,
          isAbove
            ? { bottom: -pointer.height, borderTopWidth: pointer.height, borderTopColor: color }
            : { top: -pointer.height, borderBottomWidth: pointer.height, borderBottomColor: color },
          reachesRight
            ? { left: 0, borderRightWidth: pointer.width }
            : { left: pointAt - pointer.width, borderLeftWidth: pointer.width },
        ]}
      />
    </Pressable>
  );
}

const pointer = { width: 10, height: 8 };

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.sm,
    minWidth: 52,
    minHeight: 52,
    padding: CARD_PADDING.sm,
    borderRadius: CARD_RADIUS.md,
    boxShadow: '0px 4px 16px rgba(0, 0, 0, 0.18)',
  },
  texts: { flexShrink: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm },
  pointer: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
