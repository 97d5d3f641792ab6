import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { translateText } from '@/core/backend/dataOperations';
import { askLanguageModel } from '@/core/backend/languageModel';
import { llmTask } from '@/core/config/constants';
import { BACKEND_WAIT_MS } from '@/core/config/waits';
import { userAccountAtom } from '@/core/state/appAtoms';
import { withTimeout } from '@/core/utils/timing';

/** A word and, once it is known, its translation. */
export type Translateable = { textLearn: string; textKnown?: string };

export type WordOfDialog = {
  visible: boolean;
  word: Translateable;
  /** Part of speech. */
  type?: string;
  wordId: string;
  /** Hands a translation to the owner, who keeps it and passes it in with the word. */
  setTextKnown: (textKnown: string, wordId: string) => void;
};

type Example = {
  targetWordLearnLanguage: string;
  exampleSentenceLearnLanguage: string;
  exampleSentenceKnownLanguage: string;
};

type Languages = { learnLanguage: string; knownLanguage: string };

/** Asks for the translation of a word, then for a sentence with it. The last sentence is kept. */
export function useWordDetails({ visible, word, type, wordId, setTextKnown }: WordOfDialog) {
  const account = useAtomValue(userAccountAtom);
  const [held, setHeld] = useState<Example>();
  const [failedId, setFailedId] = useState<string>();
  const lastRound = useRef(0);
  const example = held?.targetWordLearnLanguage === word.textLearn ? held : undefined;

  async function translateAndSetExample() {
    lastRound.current += 1;
    const round = lastRound.current;
    const languages = {
      learnLanguage: account?.mainLanguage ?? '',
      knownLanguage: account?.knownLanguage ?? '',
    };
    const fail = () => round === lastRound.current && setFailedId(wordId);
    setFailedId(undefined);
    try {
      const textKnown = word.textKnown ?? (await translate(word.textLearn, languages));
      if (!textKnown) return fail();
      setTextKnown(textKnown, wordId);
      if (example) return;
      const written = await generateExample({ ...word, textKnown }, type, languages);
      if (round === lastRound.current) setHeld(written);
    } catch (error) {
      console.error('Error translating and setting example:', error);
      fail();
    }
  }

  const startRound = useEffectEvent(translateAndSetExample);
  useEffect(() => {
    if (visible) startRound();
  }, [visible, wordId]);

  return { example, hasFailed: failedId === wordId, translateAndSetExample };
}

const translate = (text: string, { learnLanguage, knownLanguage }: Languages) =>
  withTimeout(translateText(text, learnLanguage, knownLanguage), BACKEND_WAIT_MS);

async function generateExample(
  word: Translateable,
  wordType: string | undefined,
  languages: Languages,
) {
  const example = (await askLanguageModel(llmTask.generateExampleSentence, {
    ...languages,
    wordType,
    targetWordLearnLanguage: word.textLearn,
    targetWordKnownLanguage: word.textKnown,
  })) as Partial<Example>;
  const { exampleSentenceLearnLanguage, exampleSentenceKnownLanguage } = example;
  if (!exampleSentenceLearnLanguage || !exampleSentenceKnownLanguage) {
    throw new Error(`There is no example for "${word.textLearn}".`);
  }
  return {
    targetWordLearnLanguage: word.textLearn,
    exampleSentenceLearnLanguage,
    exampleSentenceKnownLanguage,
  };
}
