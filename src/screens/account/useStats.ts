import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DATABASE_WAIT_MS } from '@/core/config/waits';
import type { AccentCode } from '@/core/records/account';
import { withTimeout } from '@/core/utils/timing';
import { getAllStats, type Stats } from './stats';

/** The learner's figures, counted anew each time that the screen is opened. */
export function useStats(userId: string | undefined, learnLanguage: AccentCode | undefined) {
  const isFocused = useIsFocused();
  const [stats, setStats] = useState<Stats>();
  const [hasFailed, setFailed] = useState(false);
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    if (!isFocused || !userId || !learnLanguage) return;
    setFailed(false);
    let isWanted = true;
    withTimeout(getAllStats(userId, learnLanguage), DATABASE_WAIT_MS).then(
      (counted) => isWanted && setStats(counted),
      (error) => {
        console.error('The figures could not be counted:', error);
        if (isWanted) setFailed(true);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [isFocused, userId, learnLanguage, retries]);

  return {
    /** Missing until they are counted. After a failure those of the last time stay. */
    stats,
    hasFailed,
    retry: () => setRetries(retries + 1),
  };
}
