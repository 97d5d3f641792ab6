import { single } from './reading';

const LEVEL_IDS = ['A1', 'A2', 'A3', 'B1', 'B2', 'B3'] as const;

export type LevelId = (typeof LEVEL_IDS)[number];

/** C1 and C2 lie beyond the curriculum and count as its highest level. */
export const level = single<LevelId>((stored) =>
  stored === 'C1' || stored === 'C2' ? 'B3' : LEVEL_IDS.find((id) => id === stored),
);
