import { useSetAtom } from 'jotai';
import { authFB } from '@/core/backend/backend';
import { endLearnerAtom } from './record/learnerAtoms';

/** Gives the action that signs the learner out and clears what the device knows of them. */
export function useLogout(): () => void {
  const endLearner = useSetAtom(endLearnerAtom);
  return () => {
    authFB.signOut().catch((error) => console.error('Signing out failed', error));
    endLearner();
  };
}
