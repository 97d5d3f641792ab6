import { type Change, diffWords } from 'diff';
import { getDiffOfType } from '@/core/utils/text';

/** A piece of the corrected sentence and how it is set. */
type DiffPiece = { text: string; look: 'plain' | 'added' | 'removed' };

const marks = [',', '.', '!', '?'];

/** What changed between the learner's sentence and the better one, as one sentence to read. */
export function getCorrectionDiff(original: string, correction: string): DiffPiece[] {
  const changes = diffWords(original, correction, { intlSegmenter: wordSegmenter });
  // Struck words only disturb where the correction rewrites whole stretches.
  const stretches = changes.filter(({ count }) => count > 1);
  const showsRemoved = !getDiffOfType(stretches, 'added');
  return changes.flatMap((change, place) => {
    const text = change.value;
    if (change.added) return { text, look: marks.includes(text.trim()) ? 'plain' : 'added' };
    if (!change.removed) return { text, look: 'plain' };
    return showsRemoved && !isReplaced(changes, place) ? strike(text) : [];
  });
}

/** The blanks around struck words stay plain. */
const strike = (text: string): DiffPiece[] =>
  text
    .split(/(^\s+|\s+$)/)
    .filter((piece) => piece !== '')
    .map((piece) => ({ text: piece, look: piece.trim() ? 'removed' : 'plain' }));

const isReplaced = (changes: Change[], place: number) => changes[place + 1]?.added === true;

// The diff's own idea of a letter ends at Latin. Chinese and Japanese have no spaces: there each
// character counts as a word. Apostrophes and hyphens belong to words.
const characters = '\\u3040-\\u30ff\\u3400-\\u9fff\\uf900-\\ufaff';
const signs = '!-&(-,./:-@\\[-`{-~¡¿«»„“”…\\u3000-\\u301f\\uff01-\\uff1f';
const segments = new RegExp(`[${characters}]|[^\\s${signs}${characters}]+|\\s+|.`, 'gu');

/** Phones have no segmenter of their own. The diff calls nothing else of it. */
const wordSegmenter = {
  resolvedOptions: () => ({ granularity: 'word' }),
  segment: (text: string) => Array.from(text.matchAll(segments), ([segment]) => ({ segment })),
} as unknown as Intl.Segmenter;
