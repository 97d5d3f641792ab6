import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { translateText } from '@/core/backend/dataOperations';
import { askLanguageModel } from '@/core/backend/languageModel';
import { llmTask } from '@/core/config/constants';
import { BACKEND_WAIT_MS } from '@/core/config/waits';
import { userAccountAtom } from '@/core/state/appAtoms';
import { withTimeout } from '@/core/utils/timing';
import type { Word } from '@/learning/progress/words';

type Example = { exampleSentenceLearnLanguage: string; exampleSentenceKnownLanguage: string };

type WordDetails = {
  state?: 'loading' | 'done' | 'failed';
  textKnown?: string;
  example?: Example;
};

type Languages = { learnLanguage: string; knownLanguage: string };

/** The translation of a word and a sentence with it. Both are asked for once and kept by word. */
export function useWordDetails(word: Word, isOpen: boolean) {
  const account = useAtomValue(userAccountAtom);
  const [known, setKnown] = useState<Record<string, WordDetails>>({});
  const details = known[word.id] ?? {};

  async function load() {
    const { mainLanguage: learnLanguage, knownLanguage } = account ?? {};
    if (!learnLanguage || !knownLanguage) return;
    const languages = { learnLanguage, knownLanguage };
    const keep = (news: WordDetails) =>
      setKnown((all) => ({ ...all, [word.id]: { ...all[word.id], ...news } }));

    keep({ state: 'loading' });
    try {
      const textKnown = details.textKnown ?? (await translate(word.text, languages));
      keep({ textKnown });
      keep({ example: await generateExample(word, textKnown, languages), state: 'done' });
    } catch (error) {
      console.error('Error translating and setting example:', error);
      keep({ state: 'failed' });
    }
  }

  useEffect(() => {
    if (isOpen && details.state !== 'loading' && details.state !== 'done') load();
  }, [isOpen, word.id]);

  return { ...details, retry: load };
}

async function translate(text: string, { learnLanguage, knownLanguage }: Languages) {
  const request = translateText(text, learnLanguage, knownLanguage);
  const translation = await withTimeout(request, BACKEND_WAIT_MS);
  if (!translation) throw new Error(`There is no translation of "${text}".`);
  return translation;
}

async function generateExample(word: Word, textKnown: string, languages: Languages) {
  const example = (await askLanguageModel(llmTask.generateExampleSentence, {
    ...languages,
    wordType: word.tag,
    targetWordLearnLanguage: word.text,
    targetWordKnownLanguage: textKnown,
  })) as Partial<Example>;
  const { exampleSentenceLearnLanguage, exampleSentenceKnownLanguage } = example;
  if (!exampleSentenceLearnLanguage || !exampleSentenceKnownLanguage) {
    throw new Error(`There is no example for "${word.text}".`);
  }
  return { exampleSentenceLearnLanguage, exampleSentenceKnownLanguage };
}
