import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { MAX_CHAT_INPUT_CHARS } from '@/core/config/constants';
import { isWeb } from '@/core/platform/device/device';
import { userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  inputMessageAtom,
  showMicInputHintAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { randomLocalesText } from '@/i18n/text';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Icon } from '@/ui/base/Icon';
import { Input } from '@/ui/fields/Input';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { getPlaceholder } from './inputRules';
import type { MessageInput } from './messageInput';
import { showEnd } from './showEnd';
import { useFocusReturn } from './useFocusReturn';

const PREFIX = 'components.ChatColumns.MessageColumn.ChatInput.';
const TUTOR_QUESTIONS = 9;
/** In browsers the field keeps its height; on phones it grows. */
const MAX_LINES = isWeb ? 2 : 4;
const minInputHeight = isWeb ? 50 : 54;

type MessageFieldProps = {
  input: MessageInput;
  disabled: boolean;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
};

/** Alone hears of each letter: nothing else is drawn while the learner types. */
export function MessageField({ input, disabled, hasFinishFooterAction }: MessageFieldProps) {
  const store = useStore();
  const text = useAtomValue(inputMessageAtom);
  const { learnt } = useTextLanguages();
  const isToPartner = !useAtomValue(talkingToTutorAtom);
  const showMicInputHint = useSetAtom(showMicInputHintAtom);
  const [isFocused, setFocused] = useState(false);
  const placeholder = usePlaceholder(hasFinishFooterAction);
  const field = useRef<TextInputInstance>(null);

  useEffect(() => {
    if (!isFocused) showEnd(field.current, text);
  }, [text, isFocused]);
  useFocusReturn(field, !disabled);

  return (
    <Input
      ref={field}
      {...(text !== '' && isToPartner && learnt)}
      testID="messageField"
      aria-label={placeholder}
      multiline
      maxLines={MAX_LINES}
      maxLength={MAX_CHAT_INPUT_CHARS}
      autoCorrect={false}
      spellCheck={false}
      enterKeyHint="send"
      enablesReturnKeyAutomatically
      blurOnSubmit
      disabled={disabled}
      placeholder={isFocused ? '' : placeholder}
      value={text}
      onChangeText={input.type}
      onSubmitEditing={input.send}
      onFocus={() => {
        setFocused(true);
        input.focus();
        showMicInputHint(store.get(chatMessagesAtom).length < 2 && !text);
      }}
      onBlur={() => {
        setFocused(false);
        input.blur();
        showMicInputHint(false);
      }}
      onSelectionChange={(event) => input.moveCaret(event.nativeEvent.selection)}
      accessoryRight={text !== '' && <ClearButton onPress={input.clear} />}
      style={styles.field}
      textStyle={disabled && [styles.disabled, appStyles.normalCursor]}
    />
  );
}

/** What the empty field says. Each turn to the tutor brings another idea of what to ask. */
function usePlaceholder(hasFinishFooterAction: boolean) {
  const t = useText();
  const uid = useAtomValue(userAtom)?.uid ?? '';
  const messages = useAtomValue(chatMessagesAtom);
  const talkingToTutor = useAtomValue(talkingToTutorAtom);
  const [question, setQuestion] = useState(drawQuestion);
  useEffect(() => {
    if (talkingToTutor) setQuestion(drawQuestion);
  }, [talkingToTutor]);

  const key = getPlaceholder({ messages, uid, hasFinishFooterAction }, talkingToTutor);
  return key === 'inputPlaceholderTutor' ? t('', question) : t(PREFIX, key);
}

const drawQuestion = () => randomLocalesText(PREFIX, 'inputPlaceholderTutor', TUTOR_QUESTIONS);

function ClearButton({ onPress }: { onPress: () => void }) {
  const t = useText();
  return (
    <Icon
      hint
      name="close"
      onPress={onPress}
      accessibilityLabel={t('common.', 'clear')}
      style={{ marginRight: SPACER_SIZE.sm }}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    borderRadius: 25,
    ...(isWeb ? { height: minInputHeight } : { minHeight: minInputHeight }),
  },
  disabled: { fontStyle: 'italic' },
});
