import type { ViewStyle } from 'react-native';
import { isBigScreen } from '@/core/storage/screenSize';
import { shuffleArray } from '@/core/utils/random';

type FireworkPlace = { size: number; style: ViewStyle };

/** Where fireworks can go off around a trophy of this size. */
export function getFireworkConfig(width: number, trophySize: number): FireworkPlace[] {
  if (!isBigScreen(width)) {
    return [
      { size: 0.7 * width, style: { left: 50, bottom: -100 } },
      { size: 0.7 * width, style: { right: 50, bottom: -150 } },
      { size: 0.6 * width, style: { right: 80, bottom: -10 } },
    ];
  }
  return [
    { size: 0.15 * width, style: { left: trophySize, bottom: 40 } },
    { size: 0.3 * width, style: { left: 0.25 * width, bottom: -10 } },
    { size: 0.25 * width, style: { right: trophySize, bottom: 0 } },
    { size: 0.35 * width, style: { right: 0.25 * width, bottom: -20 } },
  ];
}

/** The order in which `count` fireworks go off: by number of their place, none twice in a row. */
export function getRandomFireworks(count: number, places: number): number[] {
  const order: number[] = [];
  while (order.length < count) {
    const others = [...Array(places).keys()].filter((place) => place !== order.at(-1));
    order.push(shuffleArray(others)[0] ?? 0);
  }
  return order;
}
