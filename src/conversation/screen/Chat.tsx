import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { conversationType } from '@/core/config/constants';
import { findRouteAfterChat } from '@/core/navigation/navigationHelpers';
import type { ChatParams } from '@/core/navigation/routeParams';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { chatInputRefAtom } from '@/core/state/chatScreenAtoms';
import { isBigScreen, isSmallBigScreen } from '@/core/storage/screenSize';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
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
import type { OpenedChat } from './session/chatSession';
import { switchAddressee } from './session/switchAddressee';
import { useChatSession } from './session/useChatSession';
import { useMessageListener } from './session/useMessageListener';
import { useOpening } from './session/useOpening';
import { Talk } from './Talk';
import { type ChatProps, useLeaving } from './useLeaving';
import { useTasks } from './useTasks';
import { useTutorPicture } from './useTutorPicture';

/** A conversation with a partner, and with the tutor who helps. */
export function Chat(props: ChatProps) {
  const { route, navigation } = props;
  const { transcriptId, transcript: chat, isTrial = false } = useChatParams(route);
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const isMissing = !transcriptId || !chat;

  useEffect(() => {
    if (!isMissing) return;
    const routes = { currentRoute: route, argRoute: route, argNavigation: navigation };
    findRouteAfterChat({ user, userAccount, userLoading: false, ...routes });
  }, [isMissing]);

  if (isMissing) return null;
  return <Conversation key={transcriptId} {...props} opened={{ transcriptId, chat, isTrial }} />;
}

/** After a reload the address gives only the id; the rest is what the screen was last opened with. */
function useChatParams({ name, params }: ChatProps['route']): ChatParams {
  return useSavedRouteParams<ChatParams>({ name, params: params?.transcript && params }) ?? {};
}

function Conversation({ opened, ...screen }: ChatProps & { opened: OpenedChat }) {
  const { chat } = opened;
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [description, setDescription] = useState(chat.conversationHandling?.description);
  const confetti = useRef<ConfettiHandle>(null);

  const { session, isOpen } = useChatSession(opened);
  const leaving = useLeaving(session, screen);
  const ending = useEnding(session, {
    congratulate: () => confetti.current?.congratulate(),
    leave: leaving.openNextScreen,
  });
  const opening = useOpening(session, setDescription);
  useMessageListener(session, {
    isReady: opening.isReady,
    onFinalFeedback: ending.endReview,
    onFailure: opening.fail,
  });
  useTutorPicture(session);
  const tasks = useTasks(session);

  const isCustom = chat.conversationType === conversationType.CUSTOM;
  const header = {
    backHandler: leaving.ask,
    aiName: description?.name,
    role: description?.conversationPartner,
    showRole: !isCustom,
    showRoleAsName: isCustom,
  };
  const talk = opening.hasFailed ? (
    <OpeningProblem onRetry={opening.retry} />
  ) : (
    isOpen && <Talk session={session} ending={ending} description={description} tasks={tasks} />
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
      {isBigScreen(width) ? (
        <ChatBigWrapper
          conversationName={chat.conversationName}
          transcriptId={opened.transcriptId}
          tasks={tasks}
          learnLanguage={chat.learnLanguage}
          knownLanguage={chat.knownLanguage}
          gender={chat.aiGender}
          conversationDescription={chat.conversationHandling?.descriptionEN ?? description}
          headerLeft={() => <HeaderLeft {...header} />}
          headerRight={() => <SettingsButton />}
        >
          {talk}
        </ChatBigWrapper>
      ) : (
        <>
          <HeaderMobile {...header} />
          {talk}
        </>
      )}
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
        isComplete={ending.isComplete}
        onCancel={leaving.cancel}
        onLeave={() => leaving.leave(ending.hasReviewed)}
      />
      <PlacementSignUp {...ending.signUp} />
      <ConfettiComponent ref={confetti} enableOnAndroid />
    </View>
  );
}
