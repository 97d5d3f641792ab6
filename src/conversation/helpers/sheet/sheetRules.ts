import { type HelperID, helperIDs } from '../helperIDs';

/** The height of the sheet while it is closed. */
export const minHelperHeight = 148;
/** Its middle height, and its greatest with the translator, which needs room for the keyboard. */
export const maxHelperHeightConstant = 368;

/** Points per second from which a release opens or closes the sheet, wherever it is. */
const FLING = 1000;

/** The height that the sheet goes to, and the one up to which it can be dragged from then on. */
type Move = { target: number; maxHeight: number };

type Sheet = { height: number; maxHeight: number; windowHeight: number };

const tallHeight = (windowHeight: number) => Math.max(maxHelperHeightConstant, 0.7 * windowHeight);

/** The learner has chosen a helper, or none. */
export function moveForChoice(helper: HelperID | undefined, sheet: Sheet): Move {
  const { height, maxHeight, windowHeight } = sheet;
  const middle = maxHelperHeightConstant;
  const isTranslator = helper === helperIDs.translate;
  if (isTranslator && height > middle) return { target: middle, maxHeight: middle };

  const openHeight = height >= middle ? height : maxHeight;
  return {
    target: helper ? openHeight : minHelperHeight,
    maxHeight: !isTranslator && height === middle ? tallHeight(windowHeight) : maxHeight,
  };
}

/** Both count downwards: how far the finger has gone, and its speed in points per second. */
type Release = { translation: number; velocity: number };

/** Where the sheet comes to rest when the learner lets it go. */
export function snapHeight(height: number, maxHeight: number, release: Release): number {
  'worklet';
  const { translation, velocity } = release;
  if (Math.abs(velocity) > FLING) return velocity < 0 ? maxHeight : minHelperHeight;
  const isInUpperHalf = height - translation > (minHelperHeight + maxHeight) / 2;
  if (!isInUpperHalf) return minHelperHeight;
  return velocity < 0 ? maxHeight : maxHelperHeightConstant;
}

/** A sheet that has been left open can be dragged higher the next time. */
export function maxHeightAfterSnap(target: number, helper: HelperID, windowHeight: number): number {
  const mayGrow = target >= maxHelperHeightConstant && helper !== helperIDs.translate;
  return mayGrow ? tallHeight(windowHeight) : maxHelperHeightConstant;
}

/** The open helper fades in on the way to the middle height. */
export function helperStyleAt(height: number) {
  'worklet';
  const opened = height - minHelperHeight;
  return {
    height: Math.max(0, opened - 10),
    opacity: Math.min(1, Math.max(0, opened / (maxHelperHeightConstant - minHelperHeight))),
  };
}
