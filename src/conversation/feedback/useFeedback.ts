import { nativeApplicationVersion } from 'expo-application';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { trackActivity } from '@/accounts/tracking/tracking';
import { createFirebaseEntry } from '@/core/backend/dataOperations';
import { adPlatforms, mixpanelEvents } from '@/core/config/constants';
import { CHAT_HELPER_KEY_IDS, firebaseCollection } from '@/core/config/dataNames';
import { DATABASE_WAIT_MS } from '@/core/config/waits';
import { userAtom } from '@/core/state/appAtoms';
import { transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { useSyncState } from '@/core/storage/useSyncState';
import { getRandomSubarray } from '@/core/utils/random';
import { withTimeout } from '@/core/utils/timing';

const keys = CHAT_HELPER_KEY_IDS.feedback;

const NO_CHOICE = -1;

/** What is stored for each choice, whatever the language of the interface. */
const sadness = ['Very sad', 'Somewhat sad', 'Not sad at all'];

/** Phones have a version; the web app is always the newest, and tells how it was reached. */
const getAppVersion = () => nativeApplicationVersion ?? globalThis.location?.protocol ?? 'unknown';

type Options = { onClose: () => void; submitOnCloseTimeout?: number };

/** The half-written answers, which survive the form being hidden, and their way to the makers. */
export function useFeedback({ onClose, submitOnCloseTimeout: closeDelay = 0 }: Options) {
  const user = useAtomValue(userAtom);
  const chatId = useAtomValue(transcriptIdAtom);
  const [like, setLike] = useSyncState('', keys.like);
  const [dislike, setDislike] = useSyncState('', keys.dislike);
  const [howSad, setHowSad] = useSyncState(NO_CHOICE, keys.howSad);
  const [step, setStep] = useState<'writing' | 'sending' | 'failed' | 'sent'>('writing');
  const [thanks, setThanks] = useState<0 | 1 | 2>(0);
  const isBusy = step === 'sending' || step === 'sent';

  const empty = () => {
    setLike('');
    setDislike('');
    setHowSad(NO_CHOICE);
    onClose();
  };
  const close = () => {
    if (step === 'sending') return;
    setStep('writing');
    empty();
  };

  const send = async () => {
    const answer = sadness[howSad];
    if (!user || !answer) return;
    setStep('sending');
    const misc = {
      howSad: answer,
      version: getAppVersion(),
      ...(chatId && { transcriptId: chatId }),
    };
    const entry = createFirebaseEntry(
      { like, dislike, misc },
      user,
      firebaseCollection.userFeedback,
    );
    const isStored = await withTimeout(entry, DATABASE_WAIT_MS).then(
      (id) => id !== 'error',
      () => false,
    );
    if (!isStored) return setStep('failed');
    report(answer);
    setThanks(getRandomSubarray([0, 1, 2] as const)[0] ?? 0);
    setStep('sent');
    if (!closeDelay) empty();
  };

  useEffect(() => {
    if (step !== 'sent') return;
    const thanksPeriod = user?.isAnonymous ? 6000 : 3000;
    const timer = closeDelay
      ? setTimeout(close, closeDelay)
      : setTimeout(() => setStep('writing'), thanksPeriod);
    return () => clearTimeout(timer);
  }, [step]);

  return {
    ...{ like, setLike, dislike, setDislike, howSad, setHowSad, step, thanks, send, close },
    canSend: like + dislike !== '' && howSad !== NO_CHOICE && !isBusy,
  };
}

function report(howSad: string) {
  trackActivity({
    mixpanel: true,
    ads: true,
    event: mixpanelEvents.feedbackHowSad,
    properties: { howSad },
    trackingPlatform: [adPlatforms.LOOPS],
  });
}
