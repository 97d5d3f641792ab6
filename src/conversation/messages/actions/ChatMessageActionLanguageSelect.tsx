import { useState } from 'react';
import type { ChatMessageAction } from '@/core/records/message';
import { useText } from '@/i18n/useText';
import { LanguageSelectModal } from '@/ui/languages/LanguageSelectModal';
import { useTheme } from '@/ui/theme/ThemeContext';
import { PickerButton } from './PickerButton';

/** Answers a tutor's question with a language. */
export function ChatMessageActionLanguageSelect({ element }: { element: ChatMessageAction }) {
  const t = useText();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerButton
        label={t('components.ChatMessageActionLanguageSelect.', 'defaultMessage')}
        color={theme['text-basic-color']}
        chevron={{ name: 'chevron-down', color: theme['text-primary-color'] }}
        onPress={() => setOpen(true)}
      />
      <LanguageSelectModal
        dontGroup
        languageModalVisible={isOpen}
        setLanguageModalVisible={setOpen}
        setSelectedLanguage={element.action}
      />
    </>
  );
}
