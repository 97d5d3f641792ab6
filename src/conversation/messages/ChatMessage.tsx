import { useAtomValue, useSetAtom } from 'jotai';
import { type Ref, use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { aiInChat } from '@/core/config/dataNames';
import type { ChatMessage as Message } from '@/core/records/message';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { capitalizeFirstLetter } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import type { TTSButtonHandle } from '@/speech/TTSButton';
import { pointerOnly } from '@/ui/base/pointerOnly';
import { Text } from '@/ui/base/Text';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { messageActionToElement } from './actions/messageActionToElement';
import { BasicFormattingFromString } from './bubble/BasicFormattingFromString';
import { LearnerMessage } from './bubble/LearnerMessage';
import { MessageBubble } from './bubble/MessageBubble';
import { messageStyles } from './bubble/messageStyles';
import { PartnerMessage } from './bubble/PartnerMessage';
import { ConversationContext } from './ConversationContext';
import { wordPopoverAtom } from './words/wordPopover';

type ChatMessageProps = {
  chatMessage: Message;
  /** Only there a message shows its answer elements, and speaks by itself. */
  isBottomRow: boolean;
  isInLastTwoMessages: boolean;
  /** Each word of the partner can be tapped. */
  shouldShowSingleWordTranslation: boolean;
  hidePersonName: boolean;
  speakerRef?: Ref<TTSButtonHandle>;
};

/** A message of the conversation, on the side of who said it. */
export function ChatMessage(props: ChatMessageProps) {
  const { chatMessage, isBottomRow, hidePersonName } = props;
  const { from, content } = chatMessage;
  const isMine = from === useAtomValue(userAtom)?.uid;
  const closeWord = useSetAtom(wordPopoverAtom);
  const actions = isBottomRow ? (content.actions ?? []) : [];
  const isNamed = !isMine && !hidePersonName && Boolean(content.textLearn || content.textKnown);
  return (
    <Pressable
      {...pointerOnly}
      testID={`message-${isMine ? 'learner' : from === aiInChat.AI_TUTOR ? 'tutor' : 'partner'}`}
      onPress={() => closeWord(null)}
      style={[appStyles.normalCursor, styles.row, hidePersonName && !isMine && styles.closeRow]}
    >
      {isNamed && <SenderName isTutor={from === aiInChat.AI_TUTOR} />}
      <Bubble {...props} isMine={isMine} />
      {actions.length > 0 && (
        <View style={styles.actions}>{actions.map(messageActionToElement)}</View>
      )}
    </Pressable>
  );
}

function Bubble({ isMine, ...props }: ChatMessageProps & { isMine: boolean }) {
  const { chatMessage, isBottomRow } = props;
  if (isMine) return <LearnerMessage {...props} />;
  if (chatMessage.from === aiInChat.AI_TUTOR) return <TutorMessage chatMessage={chatMessage} />;
  return <PartnerMessage {...props} autoplay={isBottomRow} />;
}

/** What the tutor says, in the language that the learner knows. */
function TutorMessage({ chatMessage }: { chatMessage: Message }) {
  const { textKnown, textLearn = '' } = chatMessage.content;
  const theme = useTheme();
  const closeWord = useSetAtom(wordPopoverAtom);
  return (
    <MessageBubble
      backgroundColor={theme['background-color-tutor']}
      edgeColor={theme['border-color-tutor']}
      isUnsafe={chatMessage.isUnsafe}
      onPress={() => closeWord(null)}
      style={[messageStyles.received, appStyles.normalCursor]}
    >
      <BasicFormattingFromString
        text={textKnown || textLearn}
        size="xl"
        color={theme['text-color-tutor']}
      />
    </MessageBubble>
  );
}

function SenderName({ isTutor }: { isTutor: boolean }) {
  const t = useText();
  const theme = useTheme();
  const tutor = useAtomValue(userAccountAtom)?.tutor;
  const { aiName = '', aiRole = '' } = use(ConversationContext);
  const names = isTutor ? [tutor?.name, t('helpers.misc.', 'tutorName')] : [aiName, aiRole];
  return (
    <Text
      size="sm"
      color={theme[isTutor ? 'text-color-tutor' : 'color-basic-600']}
      style={messageStyles.senderName}
    >
      {joinNames(names)}
    </Text>
  );
}

/** "Ann • Tutor"; who is called by their role has one name. */
const joinNames = (names: (string | undefined)[]) =>
  [...new Set(names.filter(Boolean))].map(capitalizeFirstLetter).join(' • ');

const styles = StyleSheet.create({
  row: { marginTop: SPACER_SIZE.sm, paddingHorizontal: SPACER_SIZE.sm },
  closeRow: { marginTop: SPACER_SIZE.sm / 2 },
  actions: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    gap: SPACER_SIZE.xs,
    marginVertical: SPACER_SIZE.sm,
  },
});
