import { wordsOf } from '../translation/words.ts';
import { partnerLines } from './lines.ts';
import { titleOf } from './topics.ts';

const groups = ['learnerReplies', 'reactions', 'answers', 'closings', 'openings'] as const;

export type Languages = { learnLanguage: string; knownLanguage: string };

type Line = { textLearn: string; textKnown: string };

/** Prepared lines with their translation, the shortest groups first. */
export function linesIn(
  { learnLanguage, knownLanguage }: Languages,
  names: readonly (typeof groups)[number][] = groups,
): Line[] {
  const fill = (text: string, accent: string) =>
    text.replace('{{scene}}', () => titleOf('freeTime', accent));
  return names.flatMap((group) =>
    (partnerLines[learnLanguage]?.[group] ?? []).map(({ text, en }, place) => {
      const known = partnerLines[knownLanguage]?.[group][place]?.text ?? en;
      return { textLearn: fill(text, learnLanguage), textKnown: fill(known, knownLanguage) };
    }),
  );
}

/** Gives the way to the first prepared line in which a word stands. */
export function openExamples(languages: Languages): (word: string) => Line | undefined {
  const examples = new Map(
    linesIn(languages)
      .reverse()
      .flatMap((line) =>
        wordsOf(line.textLearn, languages.learnLanguage).map(
          (word) => [word.toLowerCase(), line] as const,
        ),
      ),
  );
  return (word) => examples.get(word.toLowerCase());
}
