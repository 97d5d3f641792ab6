import { nativeApplicationVersion } from 'expo-application';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackActivity } from '@/accounts/tracking/tracking';
import { createFirebaseEntry } from '@/core/backend/dataOperations';
import { adPlatforms, mixpanelEvents } from '@/core/config/constants';
import { CHAT_HELPER_KEY_IDS, firebaseCollection } from '@/core/config/dataNames';
import { userAtom } from '@/core/state/appAtoms';
import { transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { remove } from '@/core/storage/keyValueStore';
import { useSyncState } from '@/core/storage/useSyncState';
import { getRandomSubarray } from '@/core/utils/random';

const keys = CHAT_HELPER_KEY_IDS.feedback;

const NO_CHOICE = -1;

/** What is stored for each choice, whatever the language of the interface. */
const sadness = ['Very sad', 'Somewhat sad', 'Not sad at all'];

/** Phones have a version; the web app is always the newest, and tells how it was reached. */
const getAppVersion = () => nativeApplicationVersion ?? globalThis.location?.protocol ?? 'unknown';

const getRandomThanksNumber = () => getRandomSubarray([0, 1, 2] as const)[0] ?? 0;

type Options = { onClose: () => void; nonModal?: boolean; submitOnCloseTimeout?: number };

/** The half-written answers, which survive the form being hidden, and their way to the makers. */
export function useFeedback({ onClose, nonModal, submitOnCloseTimeout: closeDelay = 0 }: Options) {
  const user = useAtomValue(userAtom);
  const chatId = useAtomValue(transcriptIdAtom);
  const [like, setLike] = useSyncState('', keys.like);
  const [dislike, setDislike] = useSyncState('', keys.dislike);
  const [howSad, setHowSad] = useSyncState(NO_CHOICE, keys.howSad);
  const [isSubmitted, setSubmitted] = useState(false);
  const [thanks, setThanks] = useState<0 | 1 | 2>(0);

  const empty = () => {
    setLike('');
    setDislike('');
    setHowSad(NO_CHOICE);
    if (!nonModal) [keys.like, keys.dislike].forEach(remove);
    onClose();
  };
  const close = () => {
    setSubmitted(false);
    empty();
  };

  const send = () => {
    const answer = sadness[howSad];
    if (!user || !answer || isSubmitted) return;
    report(answer);
    const misc = {
      howSad: answer,
      version: getAppVersion(),
      ...(chatId && { transcriptId: chatId }),
    };
    // Nobody waits: without a connection the database keeps the entry until there is one.
    createFirebaseEntry({ like, dislike, misc }, user, firebaseCollection.userFeedback);
    setThanks(getRandomThanksNumber());
    setSubmitted(true);
    // What still shows for a moment must not come back if the learner leaves before the dialog closes.
    if (closeDelay) Object.values(keys).forEach(remove);
    else empty();
  };

  const thanksPeriod = closeDelay || (user?.isAnonymous ? 6000 : 3000);
  const endThanks = useEffectEvent(() => (closeDelay ? close() : setSubmitted(false)));
  useEffect(() => {
    if (!isSubmitted) return;
    const timer = setTimeout(() => endThanks(), thanksPeriod);
    return () => clearTimeout(timer);
  }, [isSubmitted, thanksPeriod]);

  return {
    ...{ like, setLike, dislike, setDislike, howSad, setHowSad, isSubmitted, thanks, send, close },
    canSend: like + dislike !== '' && howSad !== NO_CHOICE && !isSubmitted,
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
