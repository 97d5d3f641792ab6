import { useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { userAccountAtom } from '@/core/state/appAtoms';
import { awaitSkillProgress, type SkillChange } from './awaitSkillProgress';
import { sortForCelebration } from './skillSequence';
import { trackProgress } from './trackProgress';

/** What the backend's assessment of the conversation says, or that there is none. */
export function useSkillProgress(chatId: string | undefined) {
  const store = useStore();
  const [skills, setSkills] = useState<SkillChange[]>();
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (!chatId) return setFailed(true);
    return awaitSkillProgress(chatId, (assessed) => {
      if (!assessed) return setFailed(true);
      setSkills(sortForCelebration(assessed));
      const userAccount = store.get(userAccountAtom);
      if (userAccount) trackProgress(assessed, userAccount);
    });
  }, [chatId, store]);

  return { skills, hasFailed };
}
