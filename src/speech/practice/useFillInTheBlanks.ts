import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { userAccountAtom } from '@/core/state/appAtoms';
import { chatMessageSpeedAtom } from '@/core/state/chatSettingsAtoms';
import { sleep } from '@/core/utils/timing';
import { ssmlGender } from '@/i18n/aiNames';
import { type LoadedSpeech, loadTTS, playTextToSpeech, stopAllTTS } from '../playback';
import { SoundEnums, soundManager } from '../sounds/soundManager';
import { fillGap } from './gaps';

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

/** How long a mistake stays once it has been shaken. */
const AFTER_SHAKE_MS = 500;
const BEFORE_SPEECH_MS = 500;
const WITHOUT_SPEECH_MS = 1000;
/** Speech whose line breaks off never reports its end. */
const LONGEST_SPEECH_MS = 15_000;

/** A wrong answer is shaken first, and then stays for a moment. */
type Stage = 'shaking' | 'mistake' | 'right';

/** One exercise: the first choice counts, and what follows takes its time. */
export function useFillInTheBlanks(exercise: FillInTheBlanks) {
  const { sentence, answer, tryNumber, shouldPlayTTS, alreadyRewardedVocab } = exercise;
  const { isInputMode = false } = exercise;
  const account = useAtomValue(userAccountAtom);
  const speed = useAtomValue(chatMessageSpeedAtom);
  const speech = useRef<LoadedSpeech>(null);
  const [choice, setChoice] = useState<{ option: string; stage: Stage }>();
  const stage = choice?.stage;

  const prepareSpeech = useEffectEvent(() => {
    if (account) loadTTS(fillGap(sentence, answer), account, speech, speed, ssmlGender.female);
  });
  useEffect(() => prepareSpeech(), []);

  const handBack = useEffectEvent(() => {
    exercise.onFlyOut(true);
    setChoice(undefined);
  });
  const finish = useEffectEvent(() => {
    alreadyRewardedVocab?.setValue([...alreadyRewardedVocab.value, sentence + answer]);
    exercise.onFlyOut();
    setChoice(undefined);
  });
  const reportCorrect = useEffectEvent(() => exercise.onCorrect?.(tryNumber));
  const wantsSpeech = useEffectEvent(() => shouldPlayTTS.value);

  useEffect(() => {
    let isWanted = true;
    let isSpeaking = false;

    async function showMistake() {
      await sleep(AFTER_SHAKE_MS);
      if (isWanted) handBack();
    }
    async function celebrateSilently() {
      await sleep(WITHOUT_SPEECH_MS);
      if (!isWanted) return;
      finish();
      reportCorrect();
    }
    async function celebrateAloud() {
      await sleep(BEFORE_SPEECH_MS);
      if (!isWanted) return;
      isSpeaking = true;
      const speaking = speak(speech.current);
      reportCorrect();
      await speaking;
      isSpeaking = false;
      if (isWanted) finish();
    }

    if (stage === 'mistake') showMistake();
    if (stage === 'right') (wantsSpeech() ? celebrateAloud : celebrateSilently)();
    return () => {
      isWanted = false;
      if (isSpeaking && !isInputMode) stopAllTTS();
    };
  }, [stage, isInputMode]);

  function select(option: string) {
    if (choice) return;
    setChoice({ option, stage: option === answer ? 'right' : 'shaking' });
    if (option !== answer) exercise.onIncorrect();
    else if (tryNumber !== undefined) soundManager.playSoundByName(SoundEnums.MESSAGE_CORRECT);
  }
  return {
    selection: choice?.option,
    result: choice && judge(choice.option, answer),
    select,
    onShaken: () => setChoice((last) => last && { ...last, stage: 'mistake' }),
  };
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
