import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { trackActivity } from '@/accounts/tracking/tracking';
import { updateUserAccount } from '@/core/backend/dataOperations';
import { adPlatforms } from '@/core/config/constants';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';

/** Accounts from before this day have had no welcome mail. */
const WELCOME_MAILS_SINCE = new Date(2024, 0, 29);

/** Sees to the welcome mail when a learner is on the home screen for the first time. */
export function useFirstVisit(isFocused: boolean) {
  const user = useAtomValue(userAtom);
  const loops = useAtomValue(userAccountAtom)?.loops;

  const welcome = useEffectEvent(() => {
    if (loops?.didGetWelcomeEmail) return;
    const created = user?.metadata.creationTime;
    if (created && new Date(created) < WELCOME_MAILS_SINCE) {
      trackActivity({
        event: 'homeScreenFirstVisit',
        mixpanel: false,
        ads: true,
        trackingPlatform: [adPlatforms.LOOPS],
      });
    }
    const { subscribedToNewsletter = true, deletedFromLoops = false } = loops ?? {};
    updateUserAccount(
      { loops: { didGetWelcomeEmail: true, subscribedToNewsletter, deletedFromLoops } },
      user,
    ).catch((error) => console.error('The first visit was not noted:', error));
  });
  useEffect(() => {
    if (isFocused) welcome();
  }, [isFocused]);
}
