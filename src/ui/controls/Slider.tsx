import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type KeyDownEvent,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { isSideways, useDrag } from './useDrag';

type SliderProps = {
  value: number;
  /** Called while it moves. */
  onChange: (value: number) => void;
  /** Called when it is let go. */
  onRelease?: (value: number) => void;
  minimum: number;
  maximum: number;
  step: number;
  disabled?: boolean;
  accessibilityLabel?: string;
};

const thumbSize = 22;
const keySteps: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** Chooses a number by dragging, by a press on the track or with the arrow keys. */
export function Slider({
  value,
  onChange,
  onRelease,
  minimum,
  maximum,
  step,
  disabled = false,
  accessibilityLabel,
}: SliderProps) {
  const theme = useTheme();
  const [width, setWidth] = useState(0);
  /** Where the finger came down, from the left edge. */
  const pressedAt = useRef(0);
  /** What it has reached. A quick one lets go before `value` has followed. */
  const reached = useRef(value);
  const range = { minimum, maximum, step };
  const fraction = (value - minimum) / (maximum - minimum);

  const slide = (distance: number) => {
    const done = (pressedAt.current + distance - thumbSize / 2) / (width - thumbSize);
    reached.current = snap(minimum + done * (maximum - minimum), range);
    if (reached.current !== value) onChange(reached.current);
  };
  const release = () => onRelease?.(reached.current);
  const moveBy = (steps: number) => {
    const next = snap(value + steps * step, range);
    if (next === value) return;
    onChange(next);
    onRelease?.(next);
  };
  // A finger on its way up or down scrolls the list around the slider, and changes nothing.
  const { dragHandlers } = useDrag({
    shouldCapture: isSideways,
    shouldRelease: () => false,
    onMove: ({ dx }) => slide(dx),
    onEnd: release,
  });
  const handlers = {
    onStartShouldSetResponder: () => true,
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      // Later, Android counts from the edge of whatever the finger has strayed to.
      pressedAt.current = nativeEvent.locationX;
    },
    onResponderRelease() {
      slide(0);
      release();
    },
    onAccessibilityAction: (event: { nativeEvent: { actionName: string } }) =>
      moveBy(event.nativeEvent.actionName === 'increment' ? 1 : -1),
  };
  const onKeyDown = (event: KeyDownEvent) => {
    const steps = keySteps[event.nativeEvent.key];
    if (!steps) return;
    event.preventDefault();
    moveBy(steps);
  };

  const main = theme[disabled ? 'color-basic-500' : 'text-basic-color'];
  const rest = theme[disabled ? 'color-basic-400' : 'background-basic-color-4'];
  return (
    <View style={styles.frame} {...(disabled ? {} : dragHandlers)}>
      <View
        // Else an iPhone's screen reader passes it by.
        accessible
        role="slider"
        aria-label={accessibilityLabel}
        aria-valuemin={minimum}
        aria-valuemax={maximum}
        aria-valuenow={value}
        aria-disabled={disabled}
        tabIndex={disabled ? -1 : 0}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        style={styles.area}
        {...(disabled ? {} : handlers)}
        {...(Platform.OS === 'web' && !disabled ? { onKeyDown } : {})}
      >
        <View style={[styles.track, { backgroundColor: rest }]}>
          <View style={[styles.track, { width: `${fraction * 100}%`, backgroundColor: main }]} />
          <View style={[styles.thumb, { left: `${fraction * 100}%`, backgroundColor: main }]} />
        </View>
      </View>
    </View>
  );
}

type Range = { minimum: number; maximum: number; step: number };

/** The nearest value that can be chosen. */
function snap(value: number, { minimum, maximum, step }: Range) {
  const steps = Math.round((value - minimum) / step);
  // Sums of fractions such as 0.1 leave a tail.
  const snapped = Number((minimum + steps * step).toFixed(6));
  return Math.min(Math.max(snapped, minimum), maximum);
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  area: {
    height: 40,
    minWidth: 120,
    justifyContent: 'center',
    paddingHorizontal: thumbSize / 2,
    cursor: 'pointer',
    // In browsers, only a finger that sets out up or down scrolls the page. A selected text would end
    // the dragging.
    touchAction: 'pan-y',
    userSelect: 'none',
  },
  // Touches count from the edge of the whole area, so nothing inside may take them.
  track: { height: 4, borderRadius: 2, pointerEvents: 'none' },
  thumb: {
    position: 'absolute',
    top: 2 - thumbSize / 2,
    marginLeft: -thumbSize / 2,
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    pointerEvents: 'none',
  },
});
