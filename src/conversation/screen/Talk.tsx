import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { View } from 'react-native';
import type { Chat } from '@/core/records/chat';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatInputRefAtom,
  chatMessagesAtom,
  helperToolTipVisibleAtom,
} from '@/core/state/chatScreenAtoms';
import { hashString } from '@/core/utils/text';
import { updateFirestoreTranscript } from '../data/chatRecords';
import { useIsExerciseBeside } from '../guided/useIsExerciseBeside';
import { ChatInputCard } from '../input/ChatInputCard';
import { ChatMessagesScroll, type ChatMessagesScrollHandle } from '../messages/ChatMessagesScroll';
import type { FavouritedWords } from '../messages/words/favouriteWords';
import { useAutoRecordTip } from '../settings/useAutoRecordTip';
import type { Ending } from './endings/useEnding';
import type { ChatSession } from './session/chatSession';
import { isReplyAwaited } from './session/isReplyAwaited';
import { usePreparedTurn } from './session/usePreparedTurn';
import { useInputTip } from './useInputTip';
import { useTipShownOnce } from './useTipShownOnce';

type TalkProps = {
  session: ChatSession;
  chat: Chat;
  ending: Ending;
  favouritedWords: FavouritedWords;
};

/** The messages, and the learner's means to answer. */
export function Talk({ session, chat, ending, favouritedWords }: TalkProps) {
  const { transcriptId, isPlacement } = session;
  const uid = useAtomValue(userAtom)?.uid ?? '';
  const messages = useAtomValue(chatMessagesAtom);
  const { isOpen: isSigningUp } = ending.signUp;
  const { isCustomConversation, description, descriptionEN } = chat.conversationHandling ?? {};
  const list = useRef<ChatMessagesScrollHandle>(null);
  const replay = () => list.current?.playLastTTS();
  const isHelperTipOpen = useTipShownOnce('helperTip', helperToolTipVisibleAtom, replay);
  const isRecordingTipOpen = useAutoRecordTip(replay);
  const flexDirection = useIsExerciseBeside() ? 'row' : 'column';

  return (
    <View style={{ flex: 1, flexDirection }}>
      <ChatMessagesScroll
        ref={list}
        isTrial={isPlacement}
        loadingResponse={isReplyAwaited({ messages, uid, isPlacement, isSigningUp })}
        retryMessageLoading={() =>
          updateFirestoreTranscript({ messageState: 'loading' }, transcriptId)
        }
        accountCreationModalVisible={isSigningUp}
        footerAction={ending.footerAction}
        favouritedWords={favouritedWords}
        ttsGender={chat.aiGender}
        randomSessionHash={hashString(transcriptId)}
        aiName={description?.name}
        aiRole={description?.conversationPartner}
        micStartListening={() => session.get(chatInputRefAtom).current?.startListening()}
        tooltipVisible={isHelperTipOpen || isRecordingTipOpen}
      />
      <ChatInputCard
        transcriptId={transcriptId}
        conversationName={chat.conversationName}
        tasks={chat.tasks}
        learnLanguage={chat.learnLanguage}
        knownLanguage={chat.knownLanguage}
        gender={chat.aiGender}
        conversationDescription={description}
        conversationDescriptionEN={isCustomConversation ? descriptionEN : undefined}
        showLevelProgress={ending.isReviewing}
        hasFinishFooterAction={ending.isFinished}
        chatInputToolTipVisible={useInputTip()}
        nextPredefinedUserMessage={usePreparedTurn(transcriptId)}
      />
    </View>
  );
}
