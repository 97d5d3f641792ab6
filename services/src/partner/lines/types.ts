import type { enUS } from './enUS.ts';

/** How the language writes a sentence, as far as rules can check it. */
export type Writing = {
  /** A sentence ends with one of these characters. The first one goes where none stands. */
  endMarks: string;
  startsWithCapital: boolean;
  hasSpaces: boolean;
  /** Words that may stand twice in a row, as in "Vous vous appelez Marie". */
  mayRepeat: readonly string[];
};

export type LineGroup = Exclude<keyof typeof enUS, 'writing'>;

type SameLines<Lines> = { readonly [Place in keyof Lines]: string };

/** One language: a line means what the English line in the same place means. */
export type LanguageLines = { writing: Writing } & {
  [Group in LineGroup]: SameLines<(typeof enUS)[Group]>;
};

export type PartnerLine = { text: string; en: string };

/**
 * `openings` name the {{scene}}; `answers` fit any question and `reactions` anything else, both with
 * a question back; `closings` say goodbye; `learnerReplies` are what a learner can say to nearly
 * everything.
 */
export type PartnerLines = { writing: Writing } & Record<LineGroup, readonly PartnerLine[]>;
