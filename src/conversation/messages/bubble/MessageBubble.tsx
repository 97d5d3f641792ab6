import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { PlatformBlurView } from '@/core/platform/views/PlatformBlurView';
import { chatWidthAtom } from '@/core/state/chatScreenAtoms';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { appStyles } from '@/ui/theme/appStyles';
import { CARD_RADIUS, ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { messageStyles } from './messageStyles';

type MessageBubbleProps = {
  backgroundColor: string;
  /** Tells whose bubble it is where the surfaces are much alike, as by night. */
  edgeColor?: string;
  /** Hides the text. */
  isUnsafe?: boolean;
  buttons?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The text, if one shows. */
  children?: ReactNode;
};

/** What two buttons and their gaps take up. */
const BUTTONS_WIDTH = 2 * ICON_SIZE.lg + 2 * SPACER_SIZE.smd;

/** A rounded box with a text. Its buttons stand beside a short text and below a long one. */
export function MessageBubble(props: MessageBubbleProps) {
  const { backgroundColor, edgeColor, isUnsafe, buttons, onPress, style, children } = props;
  const window = useWindowDimensions();
  const chatWidth = useAtomValue(chatWidthAtom) || window.width;
  // The buttons wrap by themselves when the text takes more than its share of the chat.
  const maxWidth = buttons ? 0.6 * chatWidth + BUTTONS_WIDTH : undefined;
  const edge = edgeColor && `inset 0px 0px 0px 1px ${edgeColor}`;
  return (
    <Pressable
      {...pointerOnly}
      onPress={onPress}
      style={[
        styles.bubble,
        { backgroundColor, boxShadow: edge },
        !onPress && appStyles.normalCursor,
        style,
      ]}
    >
      <View style={[messageStyles.wrapping, styles.content, { maxWidth }]}>
        {children && (
          <View style={styles.text}>
            {children}
            {isUnsafe && (
              <PlatformBlurView
                blurType="light"
                blurAmount={10}
                reducedTransparencyFallbackColor="white"
                style={styles.blur}
              />
            )}
          </View>
        )}
        {buttons && (
          // They change while the speech loads and plays, which is no news of the conversation.
          <View aria-live="off" style={styles.buttons}>
            {buttons}
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: { minHeight: 24, padding: SPACER_SIZE.smd, borderRadius: CARD_RADIUS.xxl },
  content: {
    alignItems: 'center',
    justifyContent: 'space-between',
    rowGap: SPACER_SIZE.xs,
    columnGap: SPACER_SIZE.smd,
  },
  text: { flexShrink: 1, maxWidth: '100%' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.smd },
  blur: {
    position: 'absolute',
    top: -SPACER_SIZE.sm,
    right: -SPACER_SIZE.sm,
    bottom: -SPACER_SIZE.sm,
    left: -SPACER_SIZE.sm,
    borderRadius: CARD_RADIUS.xxl,
    overflow: 'hidden',
  },
});
