import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import type { Pack } from '../curriculum';
import { fetchProgressesBySkillIds } from '../skillProgress';

/**
 * What the backend has stored for the skills of a pack; missing until it is read. A tab outlasts
 * the conversations, so it is read once for each visit.
 */
export function useStoredProgress({ skills }: Pack) {
  const isFocused = useIsFocused();
  const uid = useAtomValue(userAtom)?.uid;
  const language = useAtomValue(userAccountAtom)?.mainLanguage;
  const [stored, setStored] = useState<Record<string, number | undefined>>();

  useEffect(() => {
    if (!isFocused || !uid || !language) return;
    let isWanted = true;
    fetchProgressesBySkillIds(uid, language, [...skills]).then((found) => {
      // Without a connection nothing is found, which takes nothing away.
      if (isWanted) setStored((known) => ({ ...known, ...found }));
    });
    return () => {
      isWanted = false;
    };
  }, [isFocused, uid, language, skills]);

  return language ? stored : {};
}
