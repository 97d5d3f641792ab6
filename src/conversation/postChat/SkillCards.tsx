import { useText } from '@/i18n/useText';
import { SkillProgressCard } from '@/learning/SkillProgressCard';
import { skillLook } from '@/learning/skillLook';
import type { SkillChange } from './awaitSkillProgress';
import { MASTERED_DELAY, runDuration, type SequenceStep } from './skillSequence';

type SkillCardsProps = {
  skills: readonly SkillChange[];
  step: SequenceStep;
  /** The card of the skill at this position has come to an end. */
  onCardEnded: (position: number) => void;
};

/** The current skill in motion, above those that have had their turn. */
export function SkillCards({ skills, step: { position, phase }, onCardEnded }: SkillCardsProps) {
  const t = useText();
  const shown = skills.slice(0, position + 1).reverse();
  return shown.map((skill, index) => {
    const { id, oldProgress, newProgress } = skill;
    const isCurrent = index === 0;
    return (
      <SkillProgressCard
        key={id}
        hideBadge
        index={index}
        totalSkills={position}
        flyInLeft={isCurrent}
        {...skillLook(id, t)}
        oldProgress={oldProgress}
        newProgress={newProgress}
        progress={isCurrent && phase === 'arriving' ? oldProgress : newProgress}
        animationDuration={runDuration(skill)}
        showMastered={isCurrent && phase === 'mastered'}
        masteredSkillDelay={MASTERED_DELAY}
        onProgressAnimationEnded={() => onCardEnded(position - index)}
        showingWithOpacity={!isCurrent && phase === 'mastered'}
      />
    );
  });
}
