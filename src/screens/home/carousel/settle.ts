import { clamp } from '@/core/utils/numbers';

export type Release = {
  /** How far the row was scrolled when the finger left it. */
  offset: number;
  /** How far the finger has gone, positive to the right. */
  dx: number;
  /** How fast it went, in points per millisecond. */
  vx: number;
};

type CarouselMeasures = {
  itemWidth: number;
  itemCount: number;
  /** By how much a drag counts as longer than it is. */
  threshold: number;
  /** Whether a fast release skips items. */
  useVelocityForIndex: boolean;
};

/** The item at which the row comes to rest after a drag. */
export function calculateIndex({ offset, dx, vx }: Release, measures: CarouselMeasures): number {
  const { itemWidth, itemCount, threshold, useVelocityForIndex } = measures;
  const direction = dx > 0 ? -1 : 1;
  const nearest = Math.round((offset + direction * threshold) / itemWidth);
  const skipped = useVelocityForIndex ? Math.max(Math.round(Math.abs(vx)) - 1, 0) : 0;
  return clamp(nearest + direction * skipped, 0, itemCount - 1);
}

/** The offset that the row takes under the finger: beyond its ends it follows with resistance. */
export function dragOffset(wanted: number, lastOffset: number): number {
  const inside = clamp(wanted, 0, lastOffset);
  return inside + (wanted - inside) / 4;
}
