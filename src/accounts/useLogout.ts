import { useSetAtom } from 'jotai';
import { authFB } from '@/core/backend/backend';
import { resetLearnerAtom } from './record/learnerAtoms';

/** Gives the action that signs the learner out and clears what the device knows of them. */
export function useLogout(): () => void {
  const resetLearner = useSetAtom(resetLearnerAtom);
  return () => {
    authFB.signOut().catch((error) => console.error('Signing out failed', error));
    resetLearner();
  };
}
