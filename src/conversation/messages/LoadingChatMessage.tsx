import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { MessageBubble } from './bubble/MessageBubble';
import { messageStyles } from './bubble/messageStyles';
import { TypingDots } from './bubble/TypingDots';

type LoadingChatMessageProps = {
  /** Whose reply is awaited. */
  loadingType: 'ai_conversationpartner' | 'ai_tutor';
  showLongerThanExpected: boolean;
  /** Asks for the reply once more. */
  onRetry: () => void;
};

const arrive: CSSAnimationKeyframes = {
  from: { opacity: 0, transform: [{ translateX: 24 }] },
  to: { opacity: 1, transform: [{ translateX: 0 }] },
};

/** Holds the place of a reply that is still being written. */
export function LoadingChatMessage(props: LoadingChatMessageProps) {
  const { loadingType, showLongerThanExpected, onRetry } = props;
  const t = useText();
  const theme = useTheme();
  const accent = getAccentColorFromUserAccount(useAtomValue(userAccountAtom));
  const isStill = useReducedMotion();
  const isTutor = loadingType === 'ai_tutor';
  const primary = theme['color-primary-default'];
  return (
    <Animated.View
      style={[styles.row, !isStill && { animationName: arrive, animationDuration: 250 }]}
    >
      <MessageBubble
        backgroundColor={
          theme[isTutor ? 'background-color-tutor' : (`background-${accent}` as const)]
        }
        edgeColor={theme[isTutor ? 'border-color-tutor' : (`border-${accent}` as const)]}
        style={messageStyles.received}
      >
        <TypingDots color={isTutor ? theme['text-color-tutor'] : primary} />
        {showLongerThanExpected && (
          <View style={styles.notice}>
            <Text size="sm" color={primary} style={styles.text}>
              {t('components.ChatMessages.ChatMessage.', 'longerThanExpected')}
            </Text>
            <Icon
              name="reload"
              pack={iconPackEnum.materialCommunity}
              accessibilityLabel={t('common.', 'tryAgain')}
              onPress={onRetry}
            />
          </View>
        )}
      </MessageBubble>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: SPACER_SIZE.sm, paddingHorizontal: SPACER_SIZE.sm },
  notice: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm, marginTop: 8 },
  text: { flexShrink: 1 },
});
