import type { LevelId } from '@/core/records/levels.ts';
import { levelIds } from '@/learning/curriculumTables.ts';
import { localeOf, wordsOf } from '../translation/words.ts';
import type { Writing } from './lines/types.ts';
import { partnerLines } from './lines.ts';
import { isQuestion } from './texts/signalWords.ts';

/** What rules can find without understanding the text. */
export type Slip = 'blanks' | 'doubled' | 'capital' | 'endMark';

type Fix = (text: string, accent: string, writing: Writing) => string;

const repeatedWord = /(?<![\p{L}\p{N}'’-])(\p{L}+)(?:\s+\1)+(?![\p{L}\p{N}'’-])/giu;

const fixes: Record<Slip, Fix> = {
  blanks: (text) => text.replace(/\s{2,}/g, ' '),

  doubled: (text, _, { hasSpaces, mayRepeat }) => {
    if (!hasSpaces) return text;
    return text.replace(repeatedWord, (all, word: string) =>
      mayRepeat.includes(word.toLowerCase()) ? all : word,
    );
  },

  capital: (text, accent, { startsWithCapital }) => {
    const [, start = '', word = ''] = /^([¿¡"«„“(]*)(\p{Ll}[\p{L}'’]*)/u.exec(text) ?? [];
    // "iPhone" is written so; Dutch sentences begin with "IJs" and "'s Avonds".
    if (!startsWithCapital || !word || /\p{Lu}/u.test(word)) return text;
    const length = accent === 'nlNL' && word.startsWith('ij') ? 2 : 1;
    const end = start.length + length;
    return (
      start + text.slice(start.length, end).toLocaleUpperCase(localeOf(accent)) + text.slice(end)
    );
  },

  endMark: (text, accent, { endMarks }) => {
    if (!/[\p{L}\p{N}]$/u.test(text)) return text;
    return text + (isQuestion(text, accent) ? questionMarkOf(accent) : endMarks.charAt(0));
  },
};

function questionMarkOf(accent: string): string {
  const marks: Record<string, string> = { elGR: ';', frFR: ' ?', jaJP: '？', cmnCN: '？' };
  return marks[accent] ?? '?';
}

/** The text as it should be written, and what was wrong with it. */
export function correct(text: string, accent: string): { correction: string; slips: Slip[] } {
  const writing = partnerLines[accent]?.writing;
  let correction = text.trim();
  const slips: Slip[] = [];
  for (const [slip, fix] of Object.entries(fixes) as [Slip, Fix][]) {
    const better = writing ? fix(correction, accent, writing) : correction;
    if (better !== correction) slips.push(slip);
    correction = better;
  }
  return { correction, slips };
}

/** More words than this in one message speak for the next level. */
const wordsOfLevel = [3, 6, 9, 13, 18];

/** A rough guess at the writer's level: who writes more, and without slips, knows more. */
export function estimateLevel(text: string, accent: string): LevelId {
  const count = wordsOf(text, accent).length;
  const reached = wordsOfLevel.filter((words) => count > words).length;
  const lost = correct(text, accent).slips.length > 0 ? 1 : 0;
  return levelIds[Math.max(reached - lost, 0)] ?? 'A1';
}
