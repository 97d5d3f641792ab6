import { capitalizeFirstLetter } from '@/core/utils/text';

/** Stands in a sentence for what the learner has to find. */
export const GAP = '_';

export const beginsWithGap = (sentence: string) => sentence.trimStart().startsWith(GAP);

/** What stands in each gap: the whole text in a single one, else a word in each. */
export function getGapTexts(sentence: string, text: string): string[] {
  const isSingle = sentence.split(GAP).length === 2;
  const [first = '', ...others] = isSingle ? [text] : text.split(' ');
  return [beginsWithGap(sentence) ? capitalizeFirstLetter(first) : first, ...others];
}

/** The sentence as it is spoken. */
export const fillGap = (sentence: string, answer: string) => sentence.replace(GAP, () => answer);
