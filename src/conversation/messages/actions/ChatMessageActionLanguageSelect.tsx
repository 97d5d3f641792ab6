import { useState } from 'react';
import { LanguageSelectModal } from '../../../i18n/LanguageSelectModal';
import { useText } from '../../../i18n/useText';
import type { ChatMessageAction } from '../../types';
import { PickerButton } from './PickerButton';

/** Answers a tutor's question with a language. */
export function ChatMessageActionLanguageSelect({ element }: { element: ChatMessageAction }) {
  const t = useText();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerButton
        label={t('components.ChatMessageActionLanguageSelect.', 'defaultMessage')}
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
