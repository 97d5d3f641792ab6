import { shuffleArray } from '@/core/utils/random.ts';
import { linesIn, openExamples } from '~/services/src/partner/examples.ts';
import { createCloze } from '~/services/src/partner/exercises.ts';
import { explainWord } from '~/services/src/translation/translator.ts';
import { ServiceError } from '~/services/src/wire/http.ts';
import { type RouteContext, type Routes, route } from '../route.ts';

export const llmRoutes: Routes = { 'POST /v3/llm/magic3': route('languageModel', doTask) };

const HINTS = 3;

/** Tasks of a language model, as far as prepared texts can answer them. */
function doTask({ body }: RouteContext<'languageModel'>): object {
  const { learnLanguage, knownLanguage } = body.do.params;
  const languages = { learnLanguage, knownLanguage };
  switch (body.llmTask) {
    case 'generateHint': {
      const said = body.do.params.latestAIMessage?.content?.textLearn;
      const hints = linesIn(languages, ['learnerReplies']);
      return shuffleArray(hints.filter(({ textLearn }) => textLearn !== said)).slice(0, HINTS);
    }
    case 'contextTranslation': {
      const word = body.do.params.wordToTranslate;
      return { translation: explainWord(word, learnLanguage, knownLanguage) ?? '' };
    }
    case 'generateExampleSentence': {
      const word = body.do.params.targetWordLearnLanguage;
      const line = openExamples(languages)(word) ?? missing(word);
      return {
        exampleSentenceLearnLanguage: line.textLearn,
        exampleSentenceKnownLanguage: line.textKnown,
      };
    }
    case 'generateFillInTheBlanks': {
      const exampleOf = openExamples(languages);
      return body.do.params.wordToFill.flatMap((word) => {
        const line = exampleOf(word);
        const cloze = line && createCloze(line.textLearn, word, learnLanguage);
        return cloze ? [{ ...cloze, sentenceTranslationComplete: line.textKnown }] : [];
      });
    }
  }
}

function missing(word: string): never {
  throw new ServiceError('NOT_FOUND', `There is nothing prepared for "${word}".`, 404);
}
