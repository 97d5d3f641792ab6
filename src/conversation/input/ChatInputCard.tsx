import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { placementConversationType } from '@/core/config/constants';
import type { ChatDescription } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  conversationCompletionAtom,
  disablePartnerSwitchingAtom,
  placementConvoVersionAtom,
  sendButtonClickedAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Tooltip } from '@/ui/dialogs/Tooltip';
import { setToastFloor } from '@/ui/dialogs/toast';
import { useIsLowWindow } from '@/ui/keyboard/useRoom';
import { HorizontalProgressBar } from '@/ui/progress/HorizontalProgressBar';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { GuidedInput } from '../guided/GuidedInput';
import { useIsExerciseBeside } from '../guided/useIsExerciseBeside';
import { ChatHelpers } from '../helpers/ChatHelpers';
import type { HelpedChat } from '../helpers/HelperContents';
import { useHelperSheet } from '../helpers/sheet/useHelperSheet';
import { ShareTranscriptButton } from '../sharing/ShareTranscriptButton';
import { isTranscriptOffered } from '../sharing/transcript';
import { ChatInputTooltipWrapper } from './ChatInputTooltipWrapper';
import { InputRowPicture } from './InputRowPicture';
import { isInputShown } from './inputRules';

type ChatInputCardProps = HelpedChat & {
  /** The conversation is being reviewed. */
  showLevelProgress: boolean;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
  /** Whether the hint shows that the app listens; absent once the learner has seen it. */
  chatInputToolTipVisible?: { value: boolean; setValue: (isVisible: boolean) => void };
  /** What the learner is to say next in guided mode. */
  nextPredefinedUserMessage?: ChatMessage;
  conversationDescriptionEN?: ChatDescription;
};

const SEND_TIME = 2000;
/** What a big screen leaves free below the card, about. */
const PAGE_END = 48;

/** The card below the messages: how far the conversation has come, and where the learner answers. */
export function ChatInputCard(props: ChatInputCardProps) {
  const { showLevelProgress, hasFinishFooterAction, conversationName } = props;
  const { chatInputToolTipVisible: tip } = props;
  const t = useText();
  const theme = useTheme();
  const isBig = useIsBigScreen();
  const completion = useAtomValue(conversationCompletionAtom);
  const uid = useAtomValue(userAtom)?.uid ?? '';
  const messages = useAtomValue(chatMessagesAtom);
  const placement = useAtomValue(placementConvoVersionAtom);
  const isPlacement = placement !== placementConversationType.NOPLACEMENT;
  const account = useAtomValue(userAccountAtom);
  const isFreeMode = useAtomValue(freeModeAtom);
  const isGuided = !useAtomValue(talkingToTutorAtom) && !isFreeMode;
  const situation = { messages, isPlacement, hasFinishFooterAction };
  const offersTranscript = isTranscriptOffered({ ...situation, account, showLevelProgress });
  const hasInput = !offersTranscript && isInputShown({ ...situation, uid });
  // Whoever turns to guided mode while with the tutor needs the badge that leads back.
  const mayLeaveTutor = !useAtomValue(disablePartnerSwitchingAtom) && !isGuided;
  const hasPanel = (isFreeMode || mayLeaveTutor) && hasInput && !isBig;
  const { drag, ...sheet } = useHelperSheet({ hasPanel, isReviewing: showLevelProgress });
  const isExerciseBeside = useIsExerciseBeside();
  const isLow = useIsLowWindow() && !isBig;
  useEndOfSending();
  useEffect(() => () => setToastFloor(0), []);

  const card = (
    <View
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) =>
        setToastFloor(isExerciseBeside ? 0 : layout.height + (isBig ? PAGE_END : 0))
      }
      style={[
        { backgroundColor: theme['background-basic-color-2'], paddingVertical: SPACER_SIZE.sm },
        { gap: SPACER_SIZE.sm, overflow: 'hidden', flexShrink: 1 },
        !isBig && {
          borderTopLeftRadius: CARD_RADIUS.xxl,
          borderTopRightRadius: CARD_RADIUS.xxl,
          paddingTop: SPACER_SIZE.md,
          // By night only the line shows.
          boxShadow: `0px -1px 0px ${theme['border-basic-color-1']}, 0px -4px 16px rgba(0, 0, 0, 0.12)`,
        },
        isLow && { gap: 4, paddingTop: 4 },
        hasPanel && { paddingBottom: 0 },
        isExerciseBeside && { flex: 1, borderTopRightRadius: 0 },
      ]}
    >
      {!showLevelProgress && (
        <View style={{ width: '80%', alignSelf: 'center' }}>
          <HorizontalProgressBar
            accessibilityLabel={conversationName}
            progress={completion}
            duration={300}
            height={isLow ? 4 : SPACER_SIZE.md}
            borderWidth={0}
            borderRadius={SPACER_SIZE.md}
            fillColor={theme['color-primary-default']}
            unfilledColor={theme['background-basic-color-4']}
          />
        </View>
      )}
      {offersTranscript && (
        <ShareTranscriptButton
          conversationName={conversationName}
          transcripRequestArgs={{
            chatMessages: messages,
            about: props.conversationDescription?.about,
            displayName: conversationName,
            knownLanguage: account?.knownLanguage,
            aiName: props.conversationDescription?.name,
            sceneId: props.transcriptId,
            conversationPartner: props.conversationDescription?.conversationPartner,
          }}
        />
      )}
      {hasInput && isGuided && <GuidedInput preparedTurn={props.nextPredefinedUserMessage} />}
      {hasInput && !isGuided && (
        <Tooltip
          visible={tip?.value === true}
          onBackdropPress={() => tip?.setValue(false)}
          placement="top"
          copy={<InputRowPicture />}
          anchor={() => (
            <ChatInputTooltipWrapper
              setToolTipVisible={tip?.setValue}
              hasFinishFooterAction={hasFinishFooterAction}
            />
          )}
        >
          <Text>{t('components.ChatColumns.ChatInputCard.', 'chatInputTip2')}</Text>
        </Tooltip>
      )}
      {hasPanel && (
        <ChatHelpers
          {...sheet}
          chat={{
            ...props,
            conversationDescription:
              props.conversationDescriptionEN ?? props.conversationDescription,
          }}
        />
      )}
    </View>
  );
  // Also where nothing can be dragged: the input stays the same one when the window changes.
  return <GestureDetector gesture={drag}>{card}</GestureDetector>;
}

/** A message counts as being sent for a moment, in which the next one can't follow. */
function useEndOfSending() {
  const [isSending, setSending] = useAtom(sendButtonClickedAtom);
  useEffect(() => {
    if (!isSending) return;
    const timer = setTimeout(() => setSending(false), SEND_TIME);
    return () => clearTimeout(timer);
  }, [isSending, setSending]);
}
