import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getMediaVolume } from '@/speech/mediaVolume';
import { type LoadedSpeech, loadTTS, playTextToSpeech } from '@/speech/playback';
import { dealWords, deselectWord, giveHint, selectWord, spells, type WordOrder } from './wordOrder';

export type WordOrderExercise = {
  /** The sentence's words in order. */
  answerSentenceWords: string[];
  answerSentence: string;
  /** Words that don't belong to it. */
  extraWords: string[];
  /** Called once, when the right sentence has been spoken. */
  onCorrect: () => void;
  /** Called for every wrong check. */
  onIncorrect?: () => void;
};

type WordOrderResult = 'default' | 'mistake' | 'success';

const MISTAKES_BEFORE_HINT = 2;
const LOW_VOLUME = 0.08;
const WITHOUT_SPEECH_MS = 500;
/** Speech whose line breaks off never reports its end. */
const LONGEST_SPEECH_MS = 10_000;

/** One sentence to put together. Another sentence needs another component. */
export function useWordOrderExercise(exercise: WordOrderExercise) {
  const { answerSentenceWords, answerSentence, extraWords, onIncorrect } = exercise;
  const [order, setOrder] = useState(() => dealWords(answerSentenceWords, extraWords));
  const [result, setResult] = useState<WordOrderResult>('default');
  const [mistakes, setMistakes] = useState(0);
  const [offersHint, setOffersHint] = useState(false);
  const [wasHinted, setHinted] = useState(false);
  const finish = useSpokenEnding(exercise);

  function change(next: WordOrder) {
    if (next === order) return;
    setOrder(next);
    setResult('default');
  }
  function checkAnswer() {
    if (mistakes >= MISTAKES_BEFORE_HINT && result !== 'success') setOffersHint(true);
    if (spells(order.row, answerSentence)) {
      setResult('success');
      finish();
      return;
    }
    setResult('mistake');
    setMistakes(mistakes + 1);
    onIncorrect?.();
  }

  return {
    ...order,
    ...{ result, offersHint, wasHinted, checkAnswer },
    select: (place: number) => change(selectWord(order, place)),
    deselect: (place: number) => change(deselectWord(order, place)),
    handleGetHint() {
      setHinted(true);
      change(giveHint(order, answerSentenceWords));
    },
  };
}

/**
 * Gives the function that speaks the sentence and then reports it as solved. Whoever calls it again
 * doesn't want to wait for that.
 */
function useSpokenEnding({ answerSentence, onCorrect }: WordOrderExercise) {
  const mainLanguage = useAtomValue(userAccountAtom)?.mainLanguage;
  const speech = useRef<LoadedSpeech>(null);
  const [stage, setStage] = useState<'open' | 'speaking' | 'done'>('open');

  useEffect(() => {
    loadTTS(answerSentence, { mainLanguage }, speech);
  }, [answerSentence, mainLanguage]);

  const report = useEffectEvent(onCorrect);
  useEffect(() => {
    if (stage === 'done') report();
    if (stage !== 'speaking') return;
    let isWanted = true;
    const end = () => setStage('done');
    const timers = [setTimeout(end, LONGEST_SPEECH_MS)];
    getMediaVolume()
      .catch(() => 0)
      .then((volume) => {
        if (!isWanted) return;
        if (volume < LOW_VOLUME) timers.push(setTimeout(end, WITHOUT_SPEECH_MS));
        else if (speech.current) playTextToSpeech(speech.current.url, end, undefined, end);
        else end();
      });
    return () => {
      isWanted = false;
      timers.forEach(clearTimeout);
    };
  }, [stage]);

  return () => setStage(stage === 'open' ? 'speaking' : 'done');
}
