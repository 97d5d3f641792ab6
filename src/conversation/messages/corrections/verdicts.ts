import type { IconPackName } from '@/ui/theme/iconPacks';
import { CORRECTNESS_ICON_ENUM } from '@/ui/theme/sizes';
import type { ThemeKey } from '@/ui/theme/themes';

/** How a corrected message is marked. */
export type Verdict = {
  /** Doubt has an emoji in place of a glyph. */
  icon?: { name: string; pack: IconPackName };
  iconColor: ThemeKey;
  textKey: 'success' | 'corrected' | 'suggestion' | 'unknown1' | 'failed';
  /** There is a better sentence to show. */
  hasSuggestion: boolean;
};

const { correct, flagged, bigdiff, failed } = CORRECTNESS_ICON_ENUM;

const suggestion = { textKey: 'suggestion', hasSuggestion: true } as const;
const unsure: Verdict = {
  iconColor: 'text-basic-color',
  textKey: 'unknown1',
  hasSuggestion: false,
};

const verdicts: Partial<Record<string, Verdict>> = {
  correct: {
    icon: correct,
    iconColor: 'color-success-700',
    textKey: 'success',
    hasSuggestion: false,
  },
  corrected: {
    icon: correct,
    iconColor: 'color-primary-default',
    textKey: 'corrected',
    hasSuggestion: true,
  },
  flagged: { ...suggestion, icon: flagged, iconColor: 'color-primary-default' },
  bigdiff: { ...suggestion, icon: bigdiff, iconColor: 'color-danger-700' },
  unknown: unsure,
  error: unsure,
  failed: { icon: failed, iconColor: 'color-basic-600', textKey: 'failed', hasSuggestion: false },
};

/** A status that this version doesn't know comes with a suggestion. */
export const getVerdict = (status: string): Verdict =>
  verdicts[status] ?? { ...suggestion, icon: flagged, iconColor: 'color-warning-700' };

/** The points of an explanation; one that could not be made is an empty text. */
export const getExplanationPoints = (explanation: string): string[] =>
  explanation
    .split('•')
    .map((point) => point.trim())
    .filter((point) => point !== '');
