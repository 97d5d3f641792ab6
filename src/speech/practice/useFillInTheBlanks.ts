import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { userAccountAtom } from '@/core/state/appAtoms';
import { chatMessageSpeedAtom } from '@/core/state/chatSettingsAtoms';
import { sleep } from '@/core/utils/timing';
import { ssmlGender } from '@/i18n/aiNames';
import { type LoadedSpeech, loadTTS, playTextToSpeech, stopAllTTS } from '../playback';
import { SoundEnums, soundManager } from '../sounds/soundManager';
import { fillGaps } from './gaps';

type Handle<Value> = { value: Value; setValue: (value: Value) => void };

export type FillInTheBlanks = {
  /** In the learnt language; each "_" is a gap. */
  sentence: string;
  answer: string;
  /** The answer among wrong ones, in any order. */
  options: string[];
  /** 0 at the first try; without one, a right answer makes no sound. */
  tryNumber?: number;
  /** Whether the whole sentence is spoken after a right answer. */
  shouldPlayTTS: Handle<boolean>;
  /** Sentences, each followed by its answer, that were celebrated before. */
  alreadyRewardedVocab?: Handle<string[]>;
  /** Stands in the chat's input area, which goes on at once and lets the speech run out. */
  isInputMode?: boolean;
  onCorrect?: (tryNumber?: number) => void;
  onIncorrect: () => void;
  /** The learner has seen the result. */
  onFlyOut: (isWrong?: boolean) => void;
};

/** How long a mistake shakes, and stays. */
const MISTAKE_MS = 200 + 500;
const WITHOUT_SPEECH_MS = 1000;
/** Speech that something else has silenced never reports its end. */
const LONGEST_SPEECH_MS = 15_000;

/** One exercise: the first choice counts, and what follows takes its time. */
export function useFillInTheBlanks(exercise: FillInTheBlanks) {
  const { sentence, answer, tryNumber, shouldPlayTTS, alreadyRewardedVocab } = exercise;
  const account = useAtomValue(userAccountAtom);
  const speed = useAtomValue(chatMessageSpeedAtom);
  const speech = useRef<LoadedSpeech>(null);
  const [selection, setSelection] = useState<string>();
  const result = selection === undefined ? undefined : judge(selection, answer);

  useEffect(() => {
    if (account) loadTTS(fillGaps(sentence, answer), account, speech, speed, ssmlGender.female);
  }, []);

  useEffect(() => {
    if (!result) return;
    let isWanted = true;
    let isSpeaking = false;

    async function showMistake() {
      await sleep(MISTAKE_MS);
      if (isWanted) end(true);
    }
    async function celebrate() {
      await sleep(shouldPlayTTS.value ? 500 : WITHOUT_SPEECH_MS);
      if (!isWanted) return;
      exercise.onCorrect?.(tryNumber);
      isSpeaking = shouldPlayTTS.value;
      if (isSpeaking) await speak(speech.current);
      isSpeaking = false;
      if (!isWanted) return;
      alreadyRewardedVocab?.setValue([...alreadyRewardedVocab.value, sentence + answer]);
      end();
    }
    function end(isWrong?: boolean) {
      setSelection(undefined);
      exercise.onFlyOut(isWrong);
    }

    if (result === 'right') celebrate();
    else showMistake();
    return () => {
      isWanted = false;
      if (isSpeaking && !exercise.isInputMode) stopAllTTS();
    };
  }, [result]);

  function select(option: string) {
    if (selection !== undefined) return;
    setSelection(option);
    if (option !== answer) exercise.onIncorrect();
    else if (tryNumber !== undefined) soundManager.playSoundByName(SoundEnums.MESSAGE_CORRECT);
  }
  return { selection, result, select };
}

const judge = (selection: string, answer: string) =>
  selection === answer ? ('right' as const) : ('wrong' as const);

/** Until the sentence was spoken; without audio just long enough to read it. */
async function speak(speech: LoadedSpeech | null) {
  const wasSpoken = await new Promise<boolean>((resolve) => {
    if (!speech) return resolve(false);
    playTextToSpeech(
      speech.url,
      () => resolve(true),
      undefined,
      () => resolve(false),
    );
    setTimeout(() => resolve(true), LONGEST_SPEECH_MS);
  });
  if (!wasSpoken) await sleep(WITHOUT_SPEECH_MS);
}
