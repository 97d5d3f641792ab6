import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { conversationType } from '@/core/config/constants';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { chatInputRefAtom } from '@/core/state/chatScreenAtoms';
import { isBigScreen, isSmallBigScreen } from '@/core/storage/screenSize';
import { ConfettiComponent, type ConfettiHandle } from '@/speech/rewards/ConfettiComponent';
import { CloseButton } from '@/ui/base/CloseButton';
import { appStyles } from '@/ui/theme/appStyles';
import { useTheme } from '@/ui/theme/ThemeContext';
import { SettingsButton } from '../settings/SettingsButton';
import { SettingsDialogs } from '../settings/SettingsDialogs';
import { PlacementSignUp } from './endings/PlacementSignUp';
import { useEnding } from './endings/useEnding';
import { ChatBigWrapper } from './frame/ChatBigWrapper';
import { HeaderLeft } from './frame/HeaderLeft';
import { HeaderMobile } from './frame/HeaderMobile';
import { LeaveDialog } from './frame/LeaveDialog';
import { OpeningProblem } from './frame/OpeningProblem';
import { useSidewaysTablet } from './frame/useSidewaysTablet';
import type { OpenedChat } from './session/chatSession';
import { switchAddressee } from './session/switchAddressee';
import { useChatSession } from './session/useChatSession';
import { useMessageListener } from './session/useMessageListener';
import { useOpening } from './session/useOpening';
import { useSavedVisit } from './session/visit';
import { Talk } from './Talk';
import { type ChatProps, useLeaving } from './useLeaving';
import { useOpenChat } from './useOpenChat';
import { useReopening } from './useReopening';
import { useScenePicture } from './useScenePicture';
import { useTutorPicture } from './useTutorPicture';

/** A conversation with a partner, and with the tutor who helps. */
export function Chat(props: ChatProps) {
  const { transcriptId, transcript: chat, isTrial = false, isReopened } = useReopening(props);
  if (!transcriptId || !chat) return null;
  const opened = { transcriptId, chat, isTrial, isReopened };
  return <Conversation key={transcriptId} {...props} opened={opened} />;
}

function Conversation({ opened, ...screen }: ChatProps & { opened: OpenedChat }) {
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const confetti = useRef<ConfettiHandle>(null);

  const { session, isOpen, favouritedWords } = useChatSession(opened);
  const chat = useOpenChat(session);
  const leaving = useLeaving(session, screen);
  const ending = useEnding(session, {
    congratulate: () => confetti.current?.congratulate(),
    leave: leaving.openNextScreen,
  });
  const opening = useOpening(session);
  useMessageListener(session, {
    isReady: opening.isReady,
    onFinalFeedback: ending.endReview,
    onFailure: opening.fail,
    onEmpty: opening.checkChat,
  });
  useSavedVisit(opened.transcriptId, { ...ending, isReady: opening.isReady });
  useScenePicture(session);
  useTutorPicture(session);
  useSidewaysTablet(screen);

  const { description, descriptionEN = description } = chat.conversationHandling ?? {};
  const isCustom = chat.conversationType === conversationType.CUSTOM;
  const header = {
    backHandler: leaving.ask,
    aiName: description?.name,
    role: description?.conversationPartner,
    showRole: !isCustom,
    showRoleAsName: isCustom,
  };
  const talk = opening.hasFailed ? (
    // Without the chat, only another one can be tried.
    <OpeningProblem onRetry={opening.isGone ? () => leaving.openNextScreen(true) : opening.retry} />
  ) : (
    isOpen && (
      <Talk session={session} chat={chat} ending={ending} favouritedWords={favouritedWords} />
    )
  );

  return (
    <View
      testID="chatScreen"
      style={{
        flex: 1,
        paddingTop: isBigScreen(width) ? top : 0,
        paddingBottom: bottom,
        backgroundColor: theme['background-basic-color-2'],
      }}
    >
      <ChatBigWrapper
        conversationName={chat.conversationName}
        transcriptId={opened.transcriptId}
        tasks={chat.tasks}
        learnLanguage={chat.learnLanguage}
        knownLanguage={chat.knownLanguage}
        gender={chat.aiGender}
        conversationDescription={descriptionEN}
        headerLeft={() => <HeaderLeft {...header} />}
        headerRight={() => <SettingsButton />}
        headerMobile={() => <HeaderMobile {...header} />}
      >
        {talk}
      </ChatBigWrapper>
      {isBigScreen(width) && !isSmallBigScreen(width) && !session.isPlacement && (
        <CloseButton
          size="lg"
          style={[appStyles.closeButtonStyle, { marginTop: top }]}
          onPress={leaving.ask}
        />
      )}
      <PlatformShortcuts
        keyName="space"
        onKeyDown={() => session.get(chatInputRefAtom).current?.toggleListening()}
      />
      <PlatformShortcuts keyName="shift+t" onKeyDown={() => switchAddressee(session)} />
      <SettingsDialogs />
      <LeaveDialog
        visible={leaving.isAsking}
        isOver={ending.isOver || ending.isFinished}
        leadsToProgress={
          ending.hasReviewed && chat.conversationType === conversationType.PERSONALIZED
        }
        onCancel={leaving.cancel}
        onLeave={() => leaving.navigateBack(ending.hasReviewed)}
      />
      <PlacementSignUp {...ending.signUp} />
      <ConfettiComponent ref={confetti} enableOnAndroid />
    </View>
  );
}
