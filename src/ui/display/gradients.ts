import { palette } from '../theme/palette';

type Gradient = { colors: [string, string, ...string[]]; locations: [number, number, ...number[]] };

const { indigo, coral, teal, honey, sky, orchid, green, red } = palette;
const scales = [indigo, coral, teal, honey, sky, orchid, green, red];

/** Every two scales in both directions, and some runs over three. */
export const RANDOM_GRADIENTS: readonly Gradient[] = Array.from({ length: 65 }, (_, index) => {
  const round = Math.floor(index / scales.length);
  const shade = (offset: number, step: 200 | 300 | 400) =>
    (scales[(index + offset) % scales.length] ?? indigo)[step];
  if (round < 7) return { colors: [shade(0, 200), shade(round + 1, 400)], locations: [0, 1] };
  return { colors: [shade(0, 200), shade(3, 300), shade(5, 400)], locations: [0, 0.5, 1] };
});
