/** What the backend stores for a skill once the learner has practised it. */
export type SkillProgress = {
  id: string;
  /** From 0 to 1, which means mastered. */
  currentProgress: number;
};

/** A document of the learner's vocabulary. The one with the id "metadata" is not a word. */
export type VocabularyWord = {
  text: string;
  /** Part of speech. */
  tag: string;
  /** From 0 to 1. */
  proficiency: number;
  favorite?: boolean;
};

/** How often a word came up since the last report. */
export type PracticedWord = {
  word: string;
  tag: string;
  exerciseCountIncrease: number;
  usedCountIncrease: number;
  seenCountIncrease: number;
};

/** What one day of the streak row shows. */
export type StreakDotFillType = 'empty' | 'saved' | 'warmup' | 'streak';
