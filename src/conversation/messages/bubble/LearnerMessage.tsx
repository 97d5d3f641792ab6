import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import Animated from 'react-native-reanimated';
import { CHAT_MESSAGE_SIZE } from '@/core/config/constants';
import { aiInChat } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';
import { mendedMessageAtom } from '@/core/state/chatScreenAtoms';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';
import { CLOSED_HEIGHT, Correction } from '../corrections/Correction';
import { TranslateButton } from '../TranslateButton';
import { bringIntoView } from './bringIntoView';
import { MessageBubble } from './MessageBubble';
import { fadingIn, messageStyles } from './messageStyles';
import { TypingDots } from './TypingDots';
import { useTwoSides } from './useTwoSides';

type LearnerMessageProps = { chatMessage: ChatMessage; isInLastTwoMessages: boolean };

/** What the learner says; to the partner with what the tutor found in it. */
export function LearnerMessage({ chatMessage, isInLastTwoMessages }: LearnerMessageProps) {
  const { content, isUnsafe, to } = chatMessage;
  const column = useRef<ViewInstance>(null);
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const { side, onPress, translateProps } = useTwoSides(chatMessage);
  const isToTutor = to === aiInChat.AI_TUTOR;
  const text = content[side] || content.textLearn || content.textKnown;
  const isMended = useAtomValue(mendedMessageAtom)?.id === chatMessage.id;
  const isCorrected =
    !isToTutor && content.correction !== undefined && Boolean(content.correctionStatus);
  if (isMended) {
    return (
      <View style={[styles.column, { paddingBottom: CLOSED_HEIGHT }]}>
        <MessageBubble
          backgroundColor={theme['background-basic-color-5']}
          style={messageStyles.sent}
        >
          <TypingDots />
        </MessageBubble>
      </View>
    );
  }
  return (
    <View ref={column} style={styles.column}>
      <MessageBubble
        backgroundColor={theme['background-basic-color-5']}
        isUnsafe={isUnsafe}
        buttons={!isToTutor && !isUnsafe && <TranslateButton {...translateProps} />}
        onPress={onPress}
        style={[messageStyles.sent, isCorrected && styles.joined]}
      >
        <Text
          {...(text === content.textLearn && learnt)}
          size={CHAT_MESSAGE_SIZE}
          color={theme[isToTutor ? 'text-color-tutor' : 'text-basic-color']}
        >
          {text}
        </Text>
      </MessageBubble>
      {isCorrected && (
        <Animated.View style={fadingIn}>
          <Correction
            chatMessage={chatMessage}
            isInLastTwoMessages={isInLastTwoMessages}
            onOpened={() => bringIntoView(column.current)}
          />
        </Animated.View>
      )}
      {!isToTutor && !isCorrected && <View style={styles.place} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'flex-end', maxWidth: '90%' },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  /** Kept free for the correction. */
  place: { height: CLOSED_HEIGHT },
});
