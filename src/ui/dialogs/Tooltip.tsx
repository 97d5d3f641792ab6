import { type ReactElement, type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native';
import { Text } from '../base/Text';
import { Popover } from './Popover';
import type { Side } from './placePopover';

type TooltipProps = {
  visible: boolean;
  /** A press anywhere, or Escape. */
  onBackdropPress: () => void;
  /** The element that it explains. */
  anchor: () => ReactElement;
  placement?: Side;
  /** A still picture of the anchor to show over the dimmed screen. */
  copy?: ReactNode;
  /** For the view around the anchor. */
  style?: StyleProp<ViewStyle>;
  /** A text, or any content that isn't pressable. */
  children: ReactNode;
};

/** Explains an element with a bubble beside it, and closes at the next press. */
export function Tooltip({
  visible,
  onBackdropPress,
  anchor,
  placement = 'bottom',
  copy,
  style,
  children,
}: TooltipProps) {
  const anchorRef = useRef<ViewInstance>(null);
  return (
    <View ref={anchorRef} collapsable={false} style={style}>
      {anchor()}
      <Popover
        visible={visible}
        anchor={anchorRef}
        placement={placement}
        hasArrow
        copy={copy}
        onClose={onBackdropPress}
      >
        <Pressable role="button" onPress={onBackdropPress} style={{ padding: 12, maxWidth: 420 }}>
          {typeof children === 'string' ? <Text>{children}</Text> : children}
        </Pressable>
      </Popover>
    </View>
  );
}
