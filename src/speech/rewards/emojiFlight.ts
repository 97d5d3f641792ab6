/** Milliseconds from the jump until the emoji is out of sight. */
export const FLIGHT_DURATION = 1000;
/** Points that a full progress stands for. */
export const FLIGHT_HEIGHT = 200;

/** A jump and a deep fall: -0.7 at half time, 2 at the end. Small screens get a flatter one. */
export const flightCurve = (isBig: boolean) => (time: number) => {
  const x = 2 * time - 1;
  return (x ** 3 + 1.7 * x ** 2 - 0.7) * (isBig ? 1 : 0.6);
};
