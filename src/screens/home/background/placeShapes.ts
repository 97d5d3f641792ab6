import { getRandomFloat, getRandomInteger, getWeightedRandomSubarray } from '@/core/utils/random';

type PlacedShape<Shape> = {
  shape: Shape;
  left: number;
  top: number;
  /** Whole degrees. */
  rotation: number;
  scale: number;
};

type Band<Shape> = {
  svgList: readonly Shape[];
  /** Of the screen. */
  width: number;
  gridSize: number;
  yStart: number;
  /** How high the band is. */
  yOffset: number;
  /** The share of cells that stay empty. */
  frequency?: number;
  /** Keeps the column behind the cards free. */
  emptyCenter?: boolean;
};

/** Scatters shapes over the cells of a grid; the rarer a shape so far, the likelier it comes next. */
export function randomSvgPlacer<Shape>(band: Band<Shape>): PlacedShape<Shape>[] {
  const { svgList, width, gridSize, yStart, yOffset, frequency = 0.6, emptyCenter = true } = band;
  const uses = svgList.map(() => 0);

  function drawShape(): Shape {
    const weights = uses.map((count) => 1 / (count + 1));
    const [index = 0] = getWeightedRandomSubarray([...svgList.keys()], weights, 1);
    uses[index] = (uses[index] ?? 0) + 1;
    return svgList[index] as Shape;
  }
  const isCenter = (left: number) => Math.abs(left - width / 2) < gridSize / 2;

  const placed: PlacedShape<Shape>[] = [];
  for (let row = yStart; row < yStart + yOffset; row += gridSize) {
    for (let left = -gridSize / 2; left < width + gridSize / 2; left += gridSize) {
      if ((emptyCenter && isCenter(left)) || Math.random() <= frequency) continue;
      placed.push({
        shape: drawShape(),
        left,
        top: row + getRandomFloat(-gridSize / 4, gridSize / 4),
        rotation: getRandomInteger(0, 360),
        scale: getRandomFloat(0.5, 1),
      });
    }
  }
  return placed;
}

/** Down to which scroll offset a number of bands, each of this height, fill a window. */
export const reachOfBands = (bands: number, height: number, window: number, speed: number) =>
  (height * bands - window) * speed;
