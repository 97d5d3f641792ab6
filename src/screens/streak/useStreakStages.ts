import { useEffect, useState } from 'react';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

const stages = ['start', 'dot', 'header', 'headlineShown', 'tutor', 'counter'] as const;

type Stage = (typeof stages)[number];

/** After these stages the next one follows by itself. The others last until a movement has ended. */
const pauses: Partial<Record<Stage, number>> = {
  start: 1000,
  dot: 2 * STREAK_DOT_ANIMATION_DURATION,
  headlineShown: 500,
};

/** How far the news of the streak has been told. It never goes back. */
export function useStreakStages() {
  const [step, setStep] = useState(0);

  useEffect(() => {
    const pause = pauses[stages[step] ?? 'counter'];
    if (pause === undefined) return;
    const timer = setTimeout(() => setStep(step + 1), pause);
    return () => clearTimeout(timer);
  }, [step]);

  return {
    hasReached: (stage: Stage) => step >= stages.indexOf(stage),
    reach: (stage: Stage) => setStep((current) => Math.max(current, stages.indexOf(stage))),
  };
}
