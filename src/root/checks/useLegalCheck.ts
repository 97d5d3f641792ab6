import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { shouldShowLegalModal } from '@/accounts/legal/legal';
import { trackEnable } from '@/accounts/tracking/tracking';
import type { UserAccount } from '@/core/records/account';
import { legalAtom, userAccountAtom, userAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { compareAccountLegalTimestamps } from '@/core/utils/text';

/** When the legal texts last changed, in seconds. */
type LegalTimes = { PRIVACY_POLICY_MODIFIED: number; TERMS_OF_SERVICE_MODIFIED: number };

const RETRY_MS = 5000;

/**
 * Whether the learner has accepted the texts as they stand; reads their times unless given. Where no
 * times are published they are 0 from then on, so that one answer is enough.
 */
async function checkLegalState(userAccount: UserAccount, knownTimes: LegalTimes | null) {
  const { accepted, privacyTimeStamp, termsTimeStamp } = knownTimes
    ? compareAccountLegalTimestamps(userAccount, knownTimes)
    : await shouldShowLegalModal(userAccount);
  return {
    state: accepted ? (0 as const) : (1 as const),
    times: { PRIVACY_POLICY_MODIFIED: privacyTimeStamp, TERMS_OF_SERVICE_MODIFIED: termsTimeStamp },
  };
}

/**
 * Decides whether the learner has to accept the legal terms, and switches the analytics on once
 * they have. Without a record there is nowhere to store an answer, so the question waits for it.
 */
export function useLegalCheck() {
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const userLoading = useAtomValue(userLoadingAtom);
  const [legalState, setLegalState] = useAtom(legalAtom);
  const times = useRef<LegalTimes | null>(null);
  const [failures, setFailures] = useState(0);

  const checkWhetherLegalModalShouldBeShown = useEffectEvent(() => {
    if (userLoading || !userAccount) return;
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;
    checkLegalState(userAccount, times.current)
      .then((result) => {
        times.current = result.times;
        if (isWanted) setLegalState(result.state);
      })
      .catch((error) => {
        console.warn('The legal terms could not be checked', error);
        if (isWanted) timer = setTimeout(() => setFailures(failures + 1), RETRY_MS);
      });
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  });
  useEffect(
    () => checkWhetherLegalModalShouldBeShown(),
    [userLoading, user, userAccount?.userId, failures],
  );

  useEffect(() => {
    if (legalState === 0) trackEnable();
  }, [legalState]);
}
