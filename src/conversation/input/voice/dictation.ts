import { capitalizeFirstLetter } from '@/core/utils/text';

/** The selected part of a text; both ends are the same where nothing is selected. */
export type Caret = { start: number; end: number };

/**
 * A text with the place where spoken words go. Until the first one, `spoken` is the selected text,
 * which they replace.
 */
export type Dictation = { before: string; spoken: string; after: string };

/** Without a known caret, the words go to the end. */
export function beginDictation(text: string, caret?: Caret): Dictation {
  const { start, end } = caret ?? { start: text.length, end: text.length };
  return { before: text.slice(0, start), spoken: text.slice(start, end), after: text.slice(end) };
}

export const textOf = ({ before, spoken, after }: Dictation) => before + spoken + after;

/** Where the next word goes. */
export const endOfSpoken = ({ before, spoken }: Dictation) => before.length + spoken.length;

/** What has been understood so far takes the place of what had been understood before. */
export function hearPartial(dictation: Dictation, words: string): Dictation {
  return insert(dictation, dictation.before ? words : capitalizeFirstLetter(words));
}

/**
 * The service writes its last word on an utterance as a sentence. Within a text, its capital and
 * its full stop would be wrong, so that the same words stay as they are there.
 */
export function hearFinal(dictation: Dictation, words: string): Dictation {
  if (dictation.after && bare(dictation.spoken) === bare(words)) return dictation;
  return insert(dictation, words.replace(/ \?$/, '?'));
}

/** The next utterance follows this one. */
export const continueAfter = ({ before, spoken, after }: Dictation): Dictation => ({
  before: before + spoken,
  spoken: '',
  after,
});

function insert({ before, after }: Dictation, words: string): Dictation {
  return { before, spoken: gap(before, words) + words + gap(words, after), after };
}

/** Blanks, and the signs of Chinese and Japanese, which have no blanks between words. */
const NEEDS_NO_BLANK = /[\s\u3000-\u30ff\u3400-\u9fff\uff00-\uffef]/;

function gap(left: string, right: string): string {
  if (!left || !right) return '';
  const isJoined = NEEDS_NO_BLANK.test(left.slice(-1)) || NEEDS_NO_BLANK.test(right.charAt(0));
  return isJoined ? '' : ' ';
}

const bare = (text: string) => text.toLowerCase().replace(/[\s.,;:!?¿¡。、！？]/g, '');
