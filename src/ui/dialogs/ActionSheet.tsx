import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import Reanimated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBigScreen } from '@/core/storage/screenSize';
import { CloseButton } from '../base/CloseButton';
import { ModalWindow } from '../base/ModalWindow';
import { Text } from '../base/Text';
import { useOpenDialog } from '../base/useOpenDialog';
import { useTheme } from '../theme/ThemeContext';

type ActionSheetProps = {
  visible: boolean;
  /** The close button, a press beside the sheet, Escape, or dragging it down. */
  onClose: () => void;
  title?: string;
  /** The name of a sheet without a title. */
  'aria-label'?: string;
  /** The content fills the sheet to its edges and brings its own close button. */
  isBare?: boolean;
  /** Stays a sheet at the bottom edge on big screens too. */
  isAlwaysSheet?: boolean;
  /** On big screens. */
  cardWidth?: number;
  backdropColor?: string;
  children: ReactNode;
};

/** A sheet from the bottom edge on phones, a card in the middle of big screens. */
export function ActionSheet(props: ActionSheetProps) {
  const { visible, onClose, title, 'aria-label': name = title, isBare, children } = props;
  const { cardWidth = 480, backdropColor = 'rgba(0, 0, 0, 0.5)' } = props;
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isBig = isBigScreen(width);
  const isCard = isBig && !props.isAlwaysSheet;
  const drag = useDragDown(onClose, visible);

  useOpenDialog(visible);

  return (
    <ModalWindow visible={visible} onRequestClose={onClose} aria-label={name}>
      <View
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }]}
      />
      <View pointerEvents="box-none" style={[styles.frame, isCard && styles.frameOfCard]}>
        <Reanimated.View
          entering={isCard ? undefined : SlideInDown.duration(250)}
          style={isBig ? { width: cardWidth, maxWidth: '90%' } : styles.sheetPlace}
        >
          <Animated.View
            style={[
              isCard ? styles.card : styles.sheet,
              {
                maxHeight: height * 0.9,
                paddingBottom: 16 + (isCard ? 0 : insets.bottom),
                backgroundColor: theme['background-basic-color-2'],
                transform: [{ translateY: drag.offset }],
              },
              isBare && styles.bare,
            ]}
          >
            {!isCard && (
              <View
                {...drag.handlers}
                style={[styles.handleArea, isBare && styles.handleOverContent]}
              >
                <View style={[styles.handle, { backgroundColor: theme['color-basic-400'] }]} />
              </View>
            )}
            {!isBare && (
              <View style={styles.header}>
                {title !== undefined && (
                  <Text category="h5" shouldUseFeixen role="heading" style={styles.title}>
                    {title}
                  </Text>
                )}
                <CloseButton onPress={onClose} />
              </View>
            )}
            {isBare ? (
              children
            ) : (
              <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
            )}
          </Animated.View>
        </Reanimated.View>
      </View>
    </ModalWindow>
  );
}

/** Follows a finger that pulls the sheet down, and closes it once it has gone far enough. */
function useDragDown(onClose: () => void, visible: boolean) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (visible) offset.setValue(0);
  }, [visible, offset]);

  const close = useRef(onClose);
  useEffect(() => {
    close.current = onClose;
  }, [onClose]);

  // A new responder would forget how far the finger has come.
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > 100 || vy > 0.8) {
          close.current();
          return;
        }
        Animated.spring(offset, { toValue: 0, useNativeDriver: Platform.OS !== 'web' }).start();
      },
    }),
  );
  return { offset, handlers: panHandlers };
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  frameOfCard: { justifyContent: 'center' },
  sheetPlace: { width: '100%' },
  sheet: { borderTopLeftRadius: 26, borderTopRightRadius: 26 },
  card: { borderRadius: 16, paddingTop: 16 },
  bare: { paddingTop: 0, paddingBottom: 0, overflow: 'hidden' },
  handleArea: {
    alignItems: 'center',
    paddingVertical: 12,
    // In browsers, a scrolled page or a selected text would end the dragging.
    touchAction: 'none',
    userSelect: 'none',
  },
  // It leaves the corner to the content's close button.
  handleOverContent: { position: 'absolute', left: 64, right: 64, zIndex: 1 },
  handle: { width: 44, height: 5, borderRadius: 3 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingLeft: 24,
    paddingRight: 12,
  },
  title: { flex: 1 },
  content: { paddingHorizontal: 24, paddingVertical: 8 },
});
