import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { themeAtom, userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Input } from '@/ui/fields/Input';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type TranslationRowProps = {
  /** Absent while it is on its way. */
  text: string | undefined;
  canEdit: boolean;
  /** The learner has finished editing. */
  onEnd: (written: string) => void;
};

/** What the sentence means, in the learner's own language. */
export function TranslationRow({ text, canEdit, onEnd }: TranslationRowProps) {
  const t = useText();
  const theme = useTheme();
  const keyboard = useAtomValue(themeAtom);
  const language = useAtomValue(userAccountAtom)?.knownLanguage;
  const [isEditing, setEditing] = useState(false);
  /** Outlasts the editing: what could not be translated need not be typed again. */
  const [draft, setDraft] = useState<string>();
  /** In a browser the press on the pencil first takes the focus from the field, which ends the editing. */
  const wasEditing = useRef(false);

  const end = () => {
    setEditing(false);
    if (draft !== undefined) onEnd(draft);
    if (!draft?.trim()) setDraft(undefined);
  };
  const toggle = () => {
    if (isEditing) end();
    else if (!wasEditing.current) setEditing(true);
    wasEditing.current = false;
  };
  if (text === undefined) return <Spinner size="small" style={{ marginTop: SPACER_SIZE.sm }} />;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'center',
        justifyContent: 'center',
        width: '90%',
        marginTop: SPACER_SIZE.sm,
      }}
    >
      {isEditing ? (
        <Input
          autoFocus
          aria-label={language && t('helpers.languageNames.', language)}
          value={draft ?? text}
          onChangeText={setDraft}
          onBlur={end}
          maxLines={3}
          maxLength={200}
          keyboardAppearance={keyboard}
          style={{ flex: 1, borderRadius: 5 }}
          textStyle={{ textAlign: 'center', marginHorizontal: SPACER_SIZE.sm / 2 }}
        />
      ) : (
        <Text size="lg" italics center color={theme['text-hint-color']} style={{ flexShrink: 1 }}>
          {text}
        </Text>
      )}
      {canEdit && (
        <Icon
          name="edit-outline"
          color={theme['text-hint-color']}
          accessibilityLabel={t(
            'components.ChatMessages.ChatMessageAction.',
            'ChatMessageActionInput.edit',
          )}
          onPointerDown={() => {
            wasEditing.current = isEditing;
          }}
          onPress={toggle}
          style={{ marginLeft: SPACER_SIZE.sm }}
        />
      )}
    </View>
  );
}
