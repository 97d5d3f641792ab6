import type { ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  type ModalProps as PlatformModalProps,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBigScreen } from '@/core/storage/screenSize';
import { FormScrollView } from '../keyboard/FormScrollView';
import { useKeyboardHeight } from '../keyboard/useRoom';
import { ICON_SIZE, SPACER_SIZE } from '../theme/sizes';
import { Card, type CardProps } from './Card';
import { CloseButton } from './CloseButton';
import { ModalWindow } from './ModalWindow';
import { Text } from './Text';
import { useOpenDialog } from './useOpenDialog';

export type ModalProps = Omit<PlatformModalProps, 'children'> & {
  visible: boolean;
  title?: string;
  centerTitle?: boolean;
  children?: ReactNode;
  footer?: ReactNode;
  /** Shows the close button and lets the backdrop close the dialog. */
  canClose?: boolean;
  onClose?: () => void;
  /** What a press beside the dialog does where it can't be closed. */
  onBackdropPress?: () => void;
  noPadding?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  bigScreenStyle?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  animatedCardStyles?: CardProps['animatedStyles'];
  onCardLayout?: (event: LayoutChangeEvent) => void;
};

/** A dialog: a card over the dimmed screen. */
export function Modal(props: ModalProps) {
  const { visible, canClose, onClose, onBackdropPress, ...rest } = props;
  const { title, centerTitle, children, footer, noPadding, ...outer } = rest;
  const { cardStyle, bigScreenStyle, backdropStyle, ...others } = outer;
  const { animatedCardStyles, onCardLayout, ...windowProps } = others;
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const isBig = isBigScreen(width);

  useOpenDialog(visible);

  const close = canClose && onClose ? onClose : onBackdropPress;
  return (
    <ModalWindow aria-label={title} onRequestClose={close} {...windowProps} visible={visible}>
      <View style={[{ flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' }, backdropStyle]}>
        <FormScrollView
          style={{ marginTop: top, marginBottom: keyboardHeight + bottom }}
          contentContainerStyle={{ flexGrow: 1 }}
        >
          <View
            onStartShouldSetResponder={() => true}
            onResponderRelease={close}
            style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}
          >
            <Card
              shadow="sm"
              radius="xl"
              withBorder
              padding={noPadding ? 'na' : 'md'}
              animatedStyles={animatedCardStyles}
              onLayout={onCardLayout}
              style={[
                { width: isBig ? 350 : width - 2 * SPACER_SIZE.md },
                { margin: SPACER_SIZE.md, maxWidth: width - 2 * SPACER_SIZE.md },
                isBig && bigScreenStyle,
                cardStyle,
              ]}
            >
              {title !== undefined && (
                <Text
                  role="heading"
                  category="h5"
                  shouldUseFeixen
                  center={centerTitle}
                  style={{ marginBottom: SPACER_SIZE.md, paddingRight: ICON_SIZE.md }}
                >
                  {title}
                </Text>
              )}
              {typeof children === 'string' ? <Text>{children}</Text> : children}
              {footer && <View style={{ marginTop: SPACER_SIZE.sm }}>{footer}</View>}
              {canClose && (
                <CloseButton onPress={close} style={{ position: 'absolute', top: 0, right: 0 }} />
              )}
            </Card>
          </View>
        </FormScrollView>
      </View>
    </ModalWindow>
  );
}
