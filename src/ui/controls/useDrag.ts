import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

export type Drag = {
  /** Where the finger is. */
  x: number;
  y: number;
  /** When it was there, in milliseconds. */
  time: number;
  /** How far it has gone. */
  dx: number;
  dy: number;
  /** How fast it goes sideways, in points per millisecond. */
  vx: number;
};

type DragHandlers = {
  /** Whether this movement is meant for the element, and not for what lies in it or around it. */
  shouldCapture: (drag: Drag) => boolean;
  /** Whether another element may take over the finger. */
  shouldRelease: () => boolean;
  onStart?: (drag: Drag) => void;
  onMove: (drag: Drag) => void;
  onEnd: (drag: Drag) => void;
};

/** Leaves small movements to the buttons, and those up and down to the list around the element. */
export const isSideways = ({ dx, dy }: Drag) => Math.abs(dx) > 5 && Math.abs(dx) > Math.abs(dy);

/** A finger that has rested for so long, in milliseconds, throws nothing. */
const REST = 80;

/** Follows a finger or a mouse over an element. */
export function useDrag({ shouldCapture, shouldRelease, onStart, onMove, onEnd }: DragHandlers) {
  const drag = useRef<Drag>({ x: 0, y: 0, time: 0, dx: 0, dy: 0, vx: 0 });
  const isTaken = useRef(false);

  function follow({ nativeEvent }: GestureResponderEvent): Drag {
    const { pageX, pageY, timestamp } = nativeEvent;
    const { x, y, time, dx, dy } = drag.current;
    // The event with which the element takes the finger comes twice.
    if (timestamp === time) return drag.current;
    drag.current = {
      x: pageX,
      y: pageY,
      time: timestamp,
      dx: dx + pageX - x,
      dy: dy + pageY - y,
      vx: (pageX - x) / (timestamp - time),
    };
    return drag.current;
  }

  function end({ nativeEvent }: GestureResponderEvent) {
    const hasRested = nativeEvent.timestamp - drag.current.time > REST;
    onEnd({ ...drag.current, ...(hasRested && { vx: 0 }) });
  }

  return {
    /** Whether the last touch was a drag. */
    hasDragged: () => isTaken.current,
    dragHandlers: {
      onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
        drag.current = { x, y, time, dx: 0, dy: 0, vx: 0 };
        isTaken.current = false;
        return false;
      },
      onMoveShouldSetResponderCapture: (event: GestureResponderEvent) =>
        shouldCapture(follow(event)),
      onResponderGrant() {
        isTaken.current = true;
        onStart?.(drag.current);
        // Else Android gives the finger to the list around the element, as soon as it strays.
        return true;
      },
      onResponderMove: (event: GestureResponderEvent) => onMove(follow(event)),
      onResponderTerminationRequest: shouldRelease,
      onResponderRelease: end,
      onResponderTerminate: end,
    },
  };
}
