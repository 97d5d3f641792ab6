import { randomSvgPlacer, reachOfBands } from './placeShapes';

const phone = { svgList: ['a', 'b', 'c', 'd'], width: 390, gridSize: 200, yOffset: 1600 };

test('shapes leave the middle of the screen free and take turns', () => {
  const placed = randomSvgPlacer({ ...phone, yStart: -1600, frequency: 0 });
  expect(placed).toHaveLength(16);
  expect(new Set(placed.map(({ left }) => left))).toEqual(new Set([-100, 300]));
  expect(Math.min(...placed.map(({ top }) => top))).toBeGreaterThanOrEqual(-1650);
  expect(Math.max(...placed.map(({ top }) => top))).toBeLessThan(-150);
  expect(new Set(placed.map(({ shape }) => shape)).size).toBe(4);
});

test('more shapes are due before the placed ones have passed by', () => {
  expect(reachOfBands(1, 1600, 800, 5)).toBe(4000);
  expect(reachOfBands(2, 1600, 800, 5)).toBe(12000);
});
