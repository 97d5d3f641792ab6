import type { SkillChange } from './awaitSkillProgress';

/**
 * The skills show one after the other: a card flies in, its bar runs, and a mastered skill is
 * celebrated before the next one comes.
 */
export type SequenceStep = {
  /** The place of the current skill. */
  position: number;
  phase: 'arriving' | 'running' | 'resting' | 'mastered' | 'over';
};

export const firstStep: SequenceStep = { position: 0, phase: 'arriving' };

/** How long a card celebrates at its full size, and how long it takes to get there or back. */
export const MASTERED_DELAY = 3500;
const MASTERED_GROWTH = 500;

const FULL_RUN = 5000;

const isMastered = ({ newProgress }: SkillChange) => newProgress === 1;

/** The greatest successes come last. */
export const sortForCelebration = (skills: readonly SkillChange[]) =>
  [...skills].sort((a, b) => a.newProgress - b.newProgress);

/** A full bar takes five seconds. */
export const runDuration = ({ oldProgress, newProgress }: SkillChange) =>
  Math.round(Math.max(newProgress - oldProgress, 0) * FULL_RUN);

/** What follows a step, and after how many milliseconds. Nothing follows the last one. */
export function getNextStep(
  { position, phase }: SequenceStep,
  skills: readonly SkillChange[],
): { delay: number; step: SequenceStep } | undefined {
  const skill = skills[position];
  if (!skill || phase === 'over') return undefined;
  if (phase === 'arriving') return { delay: 1000, step: { position, phase: 'running' } };
  if (phase === 'running') {
    const next = isMastered(skill) ? 'mastered' : 'resting';
    return { delay: runDuration(skill), step: { position, phase: next } };
  }
  const isLast = position === skills.length - 1;
  return {
    delay: phase === 'mastered' ? MASTERED_DELAY + 2 * MASTERED_GROWTH : 1000,
    step: isLast ? { position, phase: 'over' } : { position: position + 1, phase: 'arriving' },
  };
}

/** How many skills have been celebrated as mastered so far. */
export function countTrophies({ position, phase }: SequenceStep, skills: readonly SkillChange[]) {
  const isCelebrated = phase === 'mastered' || phase === 'over';
  return skills.slice(0, position + (isCelebrated ? 1 : 0)).filter(isMastered).length;
}
