import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { micIsListeningAtom } from '@/core/state/chatScreenAtoms';
import { MicrophoneButton } from '@/speech/microphone/MicrophoneButton';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { isLearnersTurnAtom } from './inputRules';
import { MessageField } from './MessageField';
import type { MessageInput } from './messageInput';

type ChatInputProps = {
  input: MessageInput;
  onPressMicrophone: () => void;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
};

/** The microphone and the text field. What is said appears in the field. */
export function ChatInput({ input, onPressMicrophone, hasFinishFooterAction }: ChatInputProps) {
  const isDisabled = !useAtomValue(isLearnersTurnAtom);
  const isListening = useAtomValue(micIsListeningAtom) !== 'stopped';
  /** A button that is held down records until it is let go. */
  const isHeld = useRef(false);

  return (
    <View style={styles.input}>
      <MicrophoneButton
        isListening={isListening}
        disabled={isDisabled}
        onPressIn={() => {
          isHeld.current = false;
          onPressMicrophone();
        }}
        onLongPress={() => {
          isHeld.current = true;
        }}
        onPressOut={() => {
          if (isHeld.current) input.stop();
        }}
      />
      <MessageField
        input={input}
        disabled={isDisabled}
        hasFinishFooterAction={hasFinishFooterAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm },
});
