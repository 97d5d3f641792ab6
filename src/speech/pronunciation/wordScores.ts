export type WordStatus = 'default' | 'danger' | 'warning' | 'success';

/** A word of the sentence that is read aloud, and how it went. */
export type WordEntry = { word: string; status: WordStatus };

type ScoredWord = { Word: string; PronunciationAssessment?: { AccuracyScore?: number } };

const marks = ['.', ',', '!', '?', ';', '¿'];

export const sanitize = (text: string) =>
  text
    .trim()
    .replace(/[.,/#!$%^&*;:{}=\-_`~()]/g, '')
    .toLowerCase();

/** The words that the service heard, with their scores; nothing when it understood nothing. */
function readWords(details: string): ScoredWord[] | undefined {
  try {
    return JSON.parse(details).NBest?.[0]?.Words;
  } catch (error) {
    console.warn('The result of a recognition is not readable', error);
    return undefined;
  }
}

/**
 * The words after another reading; undefined when the service has no scores for it. Few open words
 * are forgiven, and microphones of phones are judged less strictly in long sentences.
 */
export function scoreWords(
  words: readonly WordEntry[],
  details: string,
  isPhone: boolean,
): WordEntry[] | undefined {
  const heard = readWords(details);
  if (!heard) return undefined;
  const count = words.length;
  const open = words.filter(({ word, status }) => status !== 'success' && !marks.includes(word));
  const isNearlyDone = open.length / count <= 0.2 || (count < 5 && open.length === 1);
  if (isNearlyDone) return allPassed(words);

  const leniency = isPhone && count > 8 ? 20 : 0;
  const left = [...heard];
  const scored = words.map((entry): WordEntry => {
    if (entry.status === 'success') return entry;
    const place = left.findIndex(({ Word }) => sanitize(Word) === sanitize(entry.word));
    const [match] = place < 0 ? [] : left.splice(place, 1);
    const score = match?.PronunciationAssessment?.AccuracyScore ?? 100;
    return { word: entry.word, status: statusOf(score + leniency) };
  });
  const failed = scored.filter(({ status }) => status !== 'success').length;
  return failed <= forgivenIn(count) ? allPassed(scored) : scored;
}

const allPassed = (words: readonly WordEntry[]) =>
  words.map(({ word }): WordEntry => ({ word, status: 'success' }));

function statusOf(score: number): WordStatus {
  if (score < 90) return 'danger';
  return score < 95 ? 'warning' : 'success';
}

function forgivenIn(count: number): number {
  if (count < 6) return 1;
  return count < 10 ? 2 : 3;
}

/** Words that end the sentence with a mark, and blanks to fill in, never stand in the way. */
export const isWellRead = (words: readonly WordEntry[]) =>
  words.every(({ word, status }) => status === 'success' || /['!?;¿]$|\.{2,}$|[[\]_]/.test(word));
