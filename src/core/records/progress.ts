import type { Timestamp } from 'firebase/firestore';
import {
  asStored,
  fields,
  flag,
  number,
  oneOf,
  orElse,
  readDocument,
  required,
  type Stored,
  text,
  time,
} from './reading';

/** What the backend stores for a skill once the learner has practised it. */
export type SkillProgress = {
  id: string;
  /** From 0 to 1, which means mastered. */
  currentProgress: number;
};

/** A document of the learner's vocabulary. The one with the id "metadata" is not a word. */
export type VocabularyWord = {
  text: string;
  /** Part of speech, such as "VERB". */
  tag: string;
  /** From 0 to 1. The three lists of words begin above 0, 0.4 and 0.8. */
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

export type AchievementId = 'KLB_OG';

/** A glyph, or a short text. */
export type AchievementIcon = {
  type?: 'icon';
  name?: string;
  pack?: 'fontAwesome' | 'material' | 'materialCommunity';
  content?: string;
};

/** What the learner has earned, and how often or how well. */
export type Achievement = {
  id: AchievementId;
  icon: AchievementIcon;
  level: number;
  createdAt?: Timestamp;
};

const skill = fields<SkillProgress>({
  id: required(text),
  currentProgress: required(number, 0),
});

export const readSkillProgress = ({ id, data }: Stored<object>): SkillProgress =>
  readDocument(`skill ${id}`, skill, { ...data(), id });

const word = fields<VocabularyWord>({
  text: required(text, ''),
  tag: orElse(text, ''),
  proficiency: required(number, 0),
  favorite: flag,
});

/** Nothing for the document about the whole collection, nor for one without a text. */
export function readWord({ id, data }: Stored<object>): VocabularyWord | undefined {
  if (id === 'metadata') return undefined;
  const found = readDocument(`word ${id}`, word, data());
  return found.text ? found : undefined;
}

const icon = fields<AchievementIcon>({
  type: oneOf('icon'),
  name: text,
  pack: oneOf('fontAwesome', 'material', 'materialCommunity'),
  content: text,
});

const achievement = fields<Achievement>({
  id: asStored,
  icon: required(icon, {}),
  level: required(number, 0),
  createdAt: time,
});

export const readAchievement = ({ id, data }: Stored<object>): Achievement =>
  readDocument(`achievement ${id}`, achievement, { ...data(), id });
