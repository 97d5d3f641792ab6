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

/** How long a card celebrates at its full size. */
export const MASTERED_DELAY = 3500;

/** How long a card stands still before its bar runs, and after it. */
export const PAUSE = 1000;

const FULL_RUN = 5000;

const isMastered = ({ newProgress }: SkillChange) => newProgress === 1;

/** The greatest successes come last. */
export const sortForCelebration = (skills: readonly SkillChange[]) =>
  [...skills].sort((a, b) => a.newProgress - b.newProgress);

/** A full bar takes five seconds. */
export const runDuration = ({ oldProgress, newProgress }: SkillChange) =>
  Math.round(Math.max(newProgress - oldProgress, 0) * FULL_RUN);

function flyInNextSkill(position: number, skills: readonly SkillChange[]): SequenceStep {
  const isLast = position === skills.length - 1;
  return isLast ? { position, phase: 'over' } : { position: position + 1, phase: 'arriving' };
}

function animateProgressOfLastSkill(position: number, skill: SkillChange): SequenceStep {
  // A bar that is full already has no way to go.
  const isThere = isMastered(skill) && skill.oldProgress === 1;
  return { position, phase: isThere ? 'mastered' : 'running' };
}

/** What follows once the card has stood still. Other steps wait for the card's report. */
export function getStepAfterPause(
  { position, phase }: SequenceStep,
  skills: readonly SkillChange[],
): SequenceStep | undefined {
  const skill = skills[position];
  if (skill && phase === 'arriving') return animateProgressOfLastSkill(position, skill);
  if (phase === 'resting') return flyInNextSkill(position, skills);
}

/** What follows when the current card reports an end: of its run, of its celebration, or of nothing. */
export function getStepAfterReport(
  step: SequenceStep,
  skills: readonly SkillChange[],
): SequenceStep {
  const { position, phase } = step;
  const skill = skills[position];
  if (!skill) return step;
  if (phase === 'mastered') return flyInNextSkill(position, skills);
  if (phase === 'running') return { position, phase: isMastered(skill) ? 'mastered' : 'resting' };
  const staysAsItWas = skill.oldProgress === skill.newProgress && !isMastered(skill);
  return phase === 'arriving' && staysAsItWas ? { position, phase: 'resting' } : step;
}

/** How many skills have been celebrated as mastered so far. */
export function countTrophies({ position, phase }: SequenceStep, skills: readonly SkillChange[]) {
  const isCelebrated = phase === 'mastered' || phase === 'over';
  return skills.slice(0, position + (isCelebrated ? 1 : 0)).filter(isMastered).length;
}
