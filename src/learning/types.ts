export type LevelId = 'A1' | 'A2' | 'A3' | 'B1' | 'B2' | 'B3';

/** What one day of the streak row shows. */
export type StreakDotFillType = 'empty' | 'saved' | 'warmup' | 'streak';
