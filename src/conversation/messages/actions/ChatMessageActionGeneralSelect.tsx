import { useAtomValue } from 'jotai';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  generalSelectContentDefinitionsEnum,
  howDidYouHearAboutUsEnum,
} from '@/core/config/constants';
import { internalCefrToText } from '@/core/config/dataNames';
import type { ChatMessageAction } from '@/core/records/message';
import { userAccountAtom } from '@/core/state/appAtoms';
import type { TextLookup } from '@/i18n/text';
import { useText } from '@/i18n/useText';
import { getLevels } from '@/learning/curriculum';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { GeneralSelectionModal } from '@/ui/dialogs/GeneralSelectionModal';
import { type IconPackName, iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { PickerButton } from './PickerButton';

type Entries = ComponentProps<typeof GeneralSelectionModal<string>>['content'];

/** Answers a tutor's question with an entry of a list. */
export function ChatMessageActionGeneralSelect({ element }: { element: ChatMessageAction }) {
  const { tPrefix = 'components.ChatMessageActionConversationLevelSelect.' } = element;
  const t = useText();
  const color = useTheme()['color-primary-default'];
  const language = useAtomValue(userAccountAtom)?.mainLanguage ?? '';
  const learnLanguage = t('helpers.languageNames.', language);
  const label = t('', `${tPrefix}defaultMessage`, { learnLanguage });
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerButton
        label={label}
        color={color}
        chevron={{ name: 'chevron-down-outline', color }}
        onPress={() => setOpen(true)}
        style={styles.button}
      />
      <GeneralSelectionModal
        modalVisible={isOpen}
        setModalVisible={setOpen}
        setSelection={element.action}
        title={t('', `${tPrefix}title`) || label}
        buttonText={t('', `${tPrefix}buttonText`) || t('common.', 'close')}
        content={getEntries({ ...element, tPrefix }, t)}
      />
    </>
  );
}

function getEntries(
  { contentDefinition, content = [], tPrefix }: ChatMessageAction,
  t: TextLookup,
): Entries {
  const { howDidYouHearAboutUs, conversationLevel } = generalSelectContentDefinitionsEnum;
  if (contentDefinition === howDidYouHearAboutUs) return sourceEntries(t, tPrefix);
  if (contentDefinition === conversationLevel) return levelEntries(t);
  return contentDefinition ? [] : (content as unknown as Entries);
}

const sourceIcons: Record<string, { name: string; pack: IconPackName }> = {
  friends: { name: 'people-outline', pack: iconPackEnum.material },
  google: { name: 'google', pack: iconPackEnum.materialCommunity },
  newsBlogs: { name: 'newspaper-variant-outline', pack: iconPackEnum.materialCommunity },
  socialMedia: { name: 'instagram', pack: iconPackEnum.materialCommunity },
  referral: { name: 'gift-open-outline', pack: iconPackEnum.materialCommunity },
  other: { name: 'dots-horizontal', pack: iconPackEnum.materialCommunity },
};

const sourceEntries = (t: TextLookup, prefix = ''): Entries =>
  Object.values(howDidYouHearAboutUsEnum).map((key) => ({
    key,
    display: (
      <>
        <Icon {...sourceIcons[key]} name={sourceIcons[key]?.name ?? ''} size="lg" />
        <Text category="h6" weight="bold" style={styles.source}>
          {t('', `${prefix}${key}`)}
        </Text>
      </>
    ),
  }));

const levelEntries = (t: TextLookup): Entries =>
  getLevels().map(({ id }) => ({
    key: id,
    display: (
      <View style={styles.level}>
        <Text category="h6" weight="bold">
          {`${t('levels.', `${id}.title`)} - ${internalCefrToText[id]}`}
        </Text>
        <Hint>{t('levels.', `${id}.description`)}</Hint>
      </View>
    ),
  }));

function Hint({ children }: { children: string }) {
  const theme = useTheme();
  return (
    <Text category="s1" weight="400" color={theme['text-hint-color']}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  button: { marginRight: SPACER_SIZE.xs },
  source: { flexShrink: 1, marginLeft: SPACER_SIZE.md, textAlign: 'right' },
  level: { width: '100%', gap: 2 },
});
