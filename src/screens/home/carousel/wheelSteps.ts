/** A wheel or trackpad that sends nothing for so many milliseconds has come to rest. */
const REST = 150;
/** How far it has to go sideways before the row moves. */
const SHORTEST_SWIPE = 30;

type WheelMove = { deltaX: number; timeStamp: number };

/** Turns the many events of one swipe over a trackpad, with its long run-out, into a single step. */
export function wheelSteps() {
  let last = Number.NEGATIVE_INFINITY;
  let travelled = 0;
  let hasStepped = false;

  return ({ deltaX, timeStamp }: WheelMove): -1 | 0 | 1 => {
    if (timeStamp - last > REST) {
      travelled = 0;
      hasStepped = false;
    }
    last = timeStamp;
    travelled += deltaX;
    if (hasStepped || Math.abs(travelled) < SHORTEST_SWIPE) return 0;
    hasStepped = true;
    return travelled > 0 ? 1 : -1;
  };
}
