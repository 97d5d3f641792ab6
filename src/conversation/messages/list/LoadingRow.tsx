import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { LONGER_THAN_EXPECTED_TIMEOUT } from '@/core/config/constants';
import { aiInChat } from '@/core/config/dataNames';
import { talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { LoadingChatMessage } from '../LoadingChatMessage';
import { ListPicture } from './MessageListRow';

type LoadingRowProps = {
  hasScenePicture: boolean;
  /** The place stays, but nothing shows. */
  isHidden: boolean;
  retryMessageLoading: () => void;
};

/** An awaited reply. When it takes long, the learner can ask for it once more. */
export function LoadingRow({ hasScenePicture, isHidden, retryMessageLoading }: LoadingRowProps) {
  const talkingToTutor = useAtomValue(talkingToTutorAtom);
  const [tries, setTries] = useState(1);
  const [overdueTry, setOverdueTry] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setOverdueTry(tries), LONGER_THAN_EXPECTED_TIMEOUT);
    return () => clearTimeout(timer);
  }, [tries]);

  return (
    <>
      {hasScenePicture && <ListPicture />}
      {!isHidden && (
        <LoadingChatMessage
          loadingType={talkingToTutor ? aiInChat.AI_TUTOR : aiInChat.AI_CONVERSATIONPARTNER}
          showLongerThanExpected={overdueTry === tries && !talkingToTutor}
          onRetry={() => {
            retryMessageLoading();
            setTries(tries + 1);
          }}
        />
      )}
    </>
  );
}
