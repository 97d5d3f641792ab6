import type { VocabularyWord } from '@/core/records/progress.ts';
import { hashString } from '@/core/utils/text.ts';
import type { Records, RecordWrite } from '~/services/src/stores/records.ts';
import { tagOf } from '~/services/src/translation/wordList.ts';
import { segmentsOf } from '~/services/src/translation/words.ts';
import type { SentMessage } from '../bodies.ts';

/** How often the learner has met a word, used it and practised it. */
interface Encounters {
  seenCount: number;
  usedCount: number;
  exerciseCount: number;
}

type StoredWord = VocabularyWord & Encounters & { lastPracticed: Date };

export interface Encounter extends Partial<Encounters> {
  text: string;
  favorite?: boolean;
}

const WEIGHTS: Encounters = { seenCount: 0.05, usedCount: 0.25, exerciseCount: 0.35 };
const DAY_MS = 24 * 60 * 60 * 1000;

/** What a day without the word leaves of it. */
const KEPT_PER_DAY = 0.985;

/** From 0 to 1. Each encounter adds less than the one before; with time some of it is lost. */
function scoreWord(word: Encounters & { lastPracticed: Date }, now = new Date()): number {
  const names = Object.keys(WEIGHTS) as (keyof Encounters)[];
  const practice = names.reduce((sum, name) => sum + WEIGHTS[name] * word[name], 0);
  const days = (now.getTime() - word.lastPracticed.getTime()) / DAY_MS;
  return Math.round((1 - Math.exp(-practice)) * KEPT_PER_DAY ** days * 1000) / 1000;
}

/** The words of a learner in one language. */
export function openVocabulary(records: Records, uid: string, accent: string) {
  const folder = `userProgress/${uid}/languages/${accent}/vocabulary`;
  const placeOf = (text: string) => `${folder}/${hashString(text.toLowerCase())}`;
  /** The app expects this document beside the words. */
  const metadata = (): RecordWrite => ({
    set: `${folder}/metadata`,
    data: { lastUpdated: new Date() },
  });

  return {
    /** Adds what has happened, and says to how many words; a new one comes in only if it may. */
    add(encounters: readonly Encounter[], mayEnter: (encounter: Encounter) => boolean): number {
      const words = new Map<string, StoredWord>();
      for (const encounter of encounters) {
        const { text, favorite, ...counts } = encounter;
        const place = placeOf(text);
        const word = words.get(place) ?? records.get<StoredWord>(place);
        if (!word && !mayEnter(encounter)) continue;
        const sum = (name: keyof Encounters) => (word?.[name] ?? 0) + (counts[name] ?? 0);
        const next = {
          text,
          tag: tagOf(text, accent),
          ...word,
          ...(favorite && { favorite }),
          seenCount: sum('seenCount'),
          usedCount: sum('usedCount'),
          exerciseCount: sum('exerciseCount'),
          lastPracticed: new Date(),
        };
        words.set(place, { ...next, proficiency: scoreWord(next) });
      }
      const writes = [...words].map(([set, data]) => ({ set, data: { ...data } }));
      records.write(metadata(), ...writes);
      return words.size;
    },

    scoreAnew(): void {
      const changes = records.list<StoredWord>(folder).flatMap(({ path, data }) => {
        if (!(data.lastPracticed instanceof Date)) return [];
        const proficiency = scoreWord(data);
        return proficiency === data.proficiency ? [] : [{ update: path, data: { proficiency } }];
      });
      if (changes.length > 0) records.write(metadata(), ...changes);
    },
  };
}

/** The words of a conversation: the learner has used the own ones and seen the others. */
export function readTranscript(
  transcript: readonly SentMessage[],
  accent: string,
  uid: string,
): Encounter[] {
  return transcript.flatMap(({ from, content }) => {
    const words = readWords(content.textLearn ?? '', accent);
    return words.map((text) => (from === uid ? { text, usedCount: 1 } : { text, seenCount: 1 }));
  });
}

/** A capital letter at the beginning of a sentence isn't the word's own. */
function readWords(text: string, accent: string): string[] {
  let isStart = true;
  return segmentsOf(text, accent).flatMap(({ segment, isWordLike }) => {
    if (!isWordLike) {
      isStart ||= /[.!?。！？;:¿¡]/.test(segment);
      return [];
    }
    const isOwnCapital = !isStart || /^I(?!\p{L})/u.test(segment);
    isStart = false;
    return /\p{L}/u.test(segment) ? [isOwnCapital ? segment : segment.toLowerCase()] : [];
  });
}
