import { useEffect, useState } from 'react';
import { SoundEnums, soundManager } from '@/speech/sounds/soundManager';
import type { SkillChange } from './awaitSkillProgress';
import {
  firstStep,
  getStepAfterPause,
  getStepAfterReport,
  PAUSE,
  type SequenceStep,
} from './skillSequence';

/** Runs through the skills once they are there, with the sounds that belong to each step. */
export function useSkillSequence(skills: readonly SkillChange[]) {
  const [step, setStep] = useState(firstStep);

  useEffect(() => {
    playSoundOf(step, skills[step.position]);
    const next = getStepAfterPause(step, skills);
    if (!next) return;
    const timer = setTimeout(() => setStep(next), PAUSE);
    return () => clearTimeout(timer);
  }, [step, skills]);

  const onCardEnded = (position: number) =>
    setStep((last) => (last.position === position ? getStepAfterReport(last, skills) : last));
  return { step, onCardEnded };
}

function playSoundOf({ phase }: SequenceStep, skill?: SkillChange) {
  if (phase === 'mastered') soundManager.playSoundByName(SoundEnums.SKILL_PROGRESS_MASTERED);
  if (phase !== 'running' || !skill || skill.newProgress <= skill.oldProgress) return;
  const stretch = {
    type: 'perc',
    startPosition: skill.oldProgress,
    endPosition: skill.newProgress,
  } as const;
  soundManager.playSoundByName(SoundEnums.SKILL_PROGRESS_INCREASE, 1, stretch, 150);
}
