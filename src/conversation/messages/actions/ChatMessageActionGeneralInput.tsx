import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChatMessageAction } from '@/core/records/message';
import { nameIsValid } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { Button } from '@/ui/controls/Button';
import { Input } from '@/ui/fields/Input';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { useSinglePress } from '../useSinglePress';

/** Answers a tutor's question in the learner's own words. */
export function ChatMessageActionGeneralInput({ element }: { element: ChatMessageAction }) {
  const { validate, inputPlaceholder, action } = element;
  const t = useText();
  const theme = useTheme();
  const [text, setText] = useState('');
  // Phones' keyboards put a blank behind a word that they complete.
  const answer = text.trim();
  const isInvalid = validate === 'name' && answer !== '' && !nameIsValid(answer);
  const isDisabled = answer === '' || isInvalid;
  const sendOnce = useSinglePress(() => action(answer));
  const send = () => {
    if (!isDisabled) sendOnce();
  };
  return (
    // What is typed is no news of the conversation.
    <View aria-live="off" style={styles.column}>
      <Input
        autoFocus
        value={text}
        onChangeText={setText}
        onSubmitEditing={send}
        returnKeyType="send"
        placeholder={
          inputPlaceholder ??
          t('components.ChatMessages.ChatMessageAction.ChatMessageActionInput.', 'edit')
        }
        error={
          isInvalid
            ? t('components.ChatMessages.ChatMessageAction.ChatMessageActionInput.', 'invalidName')
            : undefined
        }
        size="large"
        style={[styles.field, { backgroundColor: theme['color-secondary-default'] }]}
      />
      <Button disabled={isDisabled} onPress={send}>
        {t('components.ChatMessages.ChatMessageAction.ChatMessageActionInput.', 'send')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: SPACER_SIZE.xs, margin: SPACER_SIZE.md },
  field: { width: 240, borderRadius: 1000 },
});
