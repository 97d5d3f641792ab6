export type Box = { x: number; y: number; width: number; height: number };
export type Side = 'top' | 'bottom';

type Placing = {
  anchor: Box;
  popover: { width: number; height: number };
  window: { width: number; height: number };
  /** Taken unless there is more room on the other side only. */
  side: Side;
  /** Between the anchor and the popover. */
  gap: number;
};

/** Kept free at the edges of the window. */
const margin = 8;

/** Puts a popover beside its anchor, wholly inside the window as far as it fits. */
export function placePopover({ anchor, popover, window, side, gap }: Placing) {
  const room = { top: anchor.y, bottom: window.height - anchor.y - anchor.height };
  const needed = popover.height + gap + margin;
  const other = side === 'top' ? 'bottom' : 'top';
  const chosen = room[side] < needed && room[other] > room[side] ? other : side;

  const top = chosen === 'top' ? anchor.y - gap - popover.height : anchor.y + anchor.height + gap;
  const middle = anchor.x + anchor.width / 2;
  const left = keepInside(middle - popover.width / 2, popover.width, window.width);
  return {
    side: chosen,
    top: keepInside(top, popover.height, window.height),
    left,
    /** Where the middle of the anchor is, seen from the popover. */
    pointAt: middle - left,
  };
}

function keepInside(start: number, size: number, windowSize: number) {
  return Math.max(margin, Math.min(start, windowSize - margin - size));
}
