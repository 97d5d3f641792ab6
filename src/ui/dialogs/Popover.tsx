import { type ReactNode, type RefObject, useEffect, useId, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { ModalWindow } from '../base/ModalWindow';
import { useKeyboardHeight } from '../keyboard/useRoom';
import { useTheme } from '../theme/ThemeContext';
import { type Box, placePopover, type Side } from './placePopover';

type PopoverProps = SurfaceProps & {
  /**
   * For one that may close by itself. It stays drawn: iOS keeps for ever, unseen over the app, a
   * window that is taken away while it still comes.
   */
  visible?: boolean;
  /** Its content names it unless given. */
  'aria-label'?: string;
};

type SurfaceProps = {
  nativeID?: string;
  anchor: RefObject<ViewInstance | null>;
  /** A press beside it, or Escape. */
  onClose: () => void;
  placement?: Side;
  /** Draws an arrow that points at the anchor. */
  hasArrow?: boolean;
  /** At least as wide as the anchor. */
  matchesAnchor?: boolean;
  /** A still picture of the anchor, shown in its place over the dimmed screen. */
  copy?: ReactNode;
  children: ReactNode;
};

const arrow = { width: 32, height: 16 };
/** Takes no focus and is not read out. The platform's types don't know `inert`. */
const still = { inert: true, 'aria-hidden': true };
const nowhere = { x: 0, y: 0, width: 0, height: 0 };

/** A small surface beside another element. */
export function Popover({ visible = true, 'aria-label': name, ...surface }: PopoverProps) {
  const id = useId();
  return (
    <ModalWindow
      visible={visible}
      onRequestClose={surface.onClose}
      aria-label={name}
      aria-labelledby={name === undefined ? id : undefined}
    >
      <Surface nativeID={id} {...surface} />
    </ModalWindow>
  );
}

function Surface({
  nativeID,
  anchor,
  onClose,
  placement = 'bottom',
  hasArrow = false,
  matchesAnchor = false,
  copy,
  children,
}: SurfaceProps) {
  const theme = useTheme();
  const window = useWindowDimensions();
  const keyboardHeight = useKeyboardHeight();
  const [anchorBox, setAnchorBox] = useState<Box>(nowhere);
  const [size, setSize] = useState(nowhere);
  const isMeasured = anchorBox !== nowhere && size !== nowhere;

  useEffect(() => {
    anchor.current?.measureInWindow((x, y, width, height) => setAnchorBox({ x, y, width, height }));
  }, [anchor, window.width, window.height, keyboardHeight]);

  const gap = hasArrow ? arrow.height : 4;
  const place = placePopover({ anchor: anchorBox, popover: size, window, side: placement, gap });
  const color = theme['background-basic-color-2'];
  return (
    <>
      <View
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
        style={[StyleSheet.absoluteFill, copy ? styles.dimmed : undefined]}
      />
      {copy && (
        <View {...still} style={[styles.copy, placeOf(anchorBox)]}>
          {copy}
        </View>
      )}
      <View
        nativeID={nativeID}
        onLayout={(event) => setSize(event.nativeEvent.layout)}
        style={[
          styles.popover,
          { top: place.top, left: place.left, backgroundColor: color },
          { maxWidth: window.width - 16, maxHeight: window.height - 16 },
          { borderColor: theme['border-basic-color-1'], opacity: isMeasured ? 1 : 0 },
          matchesAnchor && { minWidth: anchorBox.width },
        ]}
      >
        {children}
      </View>
      {hasArrow && isMeasured && (
        <View
          style={[
            styles.arrow,
            { left: place.left + place.pointAt - arrow.width / 2 },
            place.side === 'top'
              ? { top: place.top + size.height - 1, ...styles.arrowDown, borderTopColor: color }
              : { top: place.top - arrow.height + 1, ...styles.arrowUp, borderBottomColor: color },
          ]}
        />
      )}
    </>
  );
}

const placeOf = ({ x, y, width, height }: Box) => ({ left: x, top: y, width, height });

const styles = StyleSheet.create({
  popover: {
    position: 'absolute',
    borderRadius: 12,
    borderWidth: 1,
    boxShadow: '0px 6px 24px rgba(0, 0, 0, 0.2)',
  },
  arrow: {
    position: 'absolute',
    borderLeftWidth: arrow.width / 2,
    borderRightWidth: arrow.width / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  arrowDown: { borderTopWidth: arrow.height },
  arrowUp: { borderBottomWidth: arrow.height },
  copy: { position: 'absolute', pointerEvents: 'none' },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
