import type { ChatMessage } from '@/core/records/message.ts';
import { shuffleArray } from '@/core/utils/random.ts';
import { createCloze } from '~/services/src/partner/exercises.ts';
import { partnerLines } from '~/services/src/partner/lines.ts';
import { titleOf } from '~/services/src/partner/topics.ts';
import type { Data } from '~/services/src/stores/records.ts';
import { translateWord } from '~/services/src/translation/wordList.ts';
import { withoutMarks, wordsOf } from '~/services/src/translation/words.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type Routes, readAccent, readText } from '../route.ts';

export const llmRoutes: Routes = {
  'POST /v3/llm/magic3': ({ body }) => {
    const { params = {} } = (body.do ?? {}) as { params?: Data };
    const name = readText(body, 'llmTask');
    const task = Object.hasOwn(tasks, name) ? tasks[name] : undefined;
    if (!task) {
      throw new ServiceError('UNIMPLEMENTED', `There is nothing prepared for "${name}".`, 501);
    }
    return task(params);
  },
};

/** Tasks of a language model, as far as prepared texts can answer them. */
const tasks: Record<string, (params: Data) => object> = {
  generateHint: (params) => {
    const { learnLanguage, knownLanguage } = readLanguages(params);
    const { content } = (params.latestAIMessage ?? {}) as Partial<ChatMessage>;
    const hints = linesIn(learnLanguage, knownLanguage, ['learnerReplies']);
    const fresh = hints.filter(({ textLearn }) => textLearn !== content?.textLearn);
    return shuffleArray(fresh).slice(0, HINTS);
  },

  contextTranslation: (params) => {
    const { learnLanguage, knownLanguage } = readLanguages(params);
    const word = readText(params, 'wordToTranslate');
    const translation = translateWord(withoutMarks(word), learnLanguage, knownLanguage);
    return { translation: translation ?? missing(word) };
  },

  generateExampleSentence: (params) => {
    const { learnLanguage, knownLanguage } = readLanguages(params);
    const word = readText(params, 'targetWordLearnLanguage');
    const line = findLine(word, learnLanguage, knownLanguage) ?? missing(word);
    return {
      exampleSentenceLearnLanguage: line.textLearn,
      exampleSentenceKnownLanguage: line.textKnown,
    };
  },

  generateFillInTheBlanks: (params) => {
    const { learnLanguage, knownLanguage } = readLanguages(params);
    const words = Array.isArray(params.wordToFill) ? params.wordToFill.map(String) : [];
    return words.flatMap((word) => {
      const line = findLine(word, learnLanguage, knownLanguage);
      const cloze = line && createCloze(line.textLearn, word, learnLanguage);
      return cloze ? [{ ...cloze, sentenceTranslationComplete: line.textKnown }] : [];
    });
  },
};

const HINTS = 3;

const readLanguages = (params: Data) => ({
  learnLanguage: readAccent(params, 'learnLanguage'),
  knownLanguage: readAccent(params, 'knownLanguage'),
});

function missing(word: string): never {
  throw new ServiceError('NOT_FOUND', `There is nothing prepared for "${word}".`, 404);
}

const groups = ['learnerReplies', 'reactions', 'answers', 'closings', 'openings'] as const;

type Line = { textLearn: string; textKnown: string };

/** Prepared lines with their translation, the shortest groups first. */
function linesIn(
  learnLanguage: string,
  knownLanguage: string,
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

function findLine(word: string, learnLanguage: string, knownLanguage: string): Line | undefined {
  const sought = word.toLowerCase();
  return linesIn(learnLanguage, knownLanguage).find(({ textLearn }) =>
    wordsOf(textLearn, learnLanguage).some((found) => found.toLowerCase() === sought),
  );
}
