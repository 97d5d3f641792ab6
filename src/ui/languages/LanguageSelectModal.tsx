import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { accentLanguages, canBeBoth } from '@/i18n/languages';
import { useText } from '@/i18n/useText';
import { Group } from '../base/Group';
import { Modal } from '../base/Modal';
import { Text } from '../base/Text';
import { Button } from '../controls/Button';
import { DialogList } from '../dialogs/DialogList';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { SimiplifiedLanguageElement } from './SimiplifiedLanguageElement';

type LanguageSelectModalProps = {
  languageModalVisible: boolean;
  setLanguageModalVisible: (visible: boolean) => void;
  setSelectedLanguage: (accent: AccentCode) => void;
  /** One plain list of all languages, in place of groups by what the learner has started. */
  dontGroup?: boolean;
};

const allAccents: AccentCode[] = Object.values(accentLanguages);

/** A dialog that picks a language. */
export function LanguageSelectModal(props: LanguageSelectModalProps) {
  const { languageModalVisible, setLanguageModalVisible, setSelectedLanguage, dontGroup } = props;
  const t = useText();
  const { mainLanguage, knownLanguage, skillMetadata = {} } = useAtomValue(userAccountAtom) ?? {};
  const close = () => setLanguageModalVisible(false);
  const selectLanguageAndCloseModal = (accent: AccentCode) => {
    setSelectedLanguage(accent);
    close();
  };

  const sortLanguages = (accents: AccentCode[]) =>
    accents
      .map((accent) => ({ accent, name: t('helpers.languageNames.', accent) }))
      .sort((a, b) => (a.name < b.name ? -1 : 1))
      .map(({ accent }) => accent);
  const started = Object.keys(skillMetadata).filter(
    (accent) =>
      skillMetadata[accent] &&
      accent !== mainLanguage &&
      (accent !== knownLanguage || canBeBoth(accent)),
  );
  const notYetStarted = allAccents.filter(
    (accent) => ![mainLanguage, knownLanguage, ...started].includes(accent),
  );

  return (
    <Modal
      visible={languageModalVisible}
      title={t('components.Modals.LanguageModal.', 'title')}
      canClose
      onClose={close}
      footer={
        <Group position="right">
          <Button onPress={close}>{t('components.Modals.LanguageModal.', 'button')}</Button>
        </Group>
      }
    >
      <DialogList>
        {dontGroup ? (
          <LanguageGroup accents={allAccents} onPick={selectLanguageAndCloseModal} />
        ) : (
          <>
            {mainLanguage && (
              <LanguageGroup
                title={t('components.Modals.LanguageModal.', 'studying')}
                accents={[mainLanguage]}
                onPick={close}
              />
            )}
            {started.length > 0 && (
              <LanguageGroup
                title={t('components.Modals.LanguageModal.', 'started')}
                accents={sortLanguages(started)}
                onPick={selectLanguageAndCloseModal}
              />
            )}
            <LanguageGroup
              title={t('components.Modals.LanguageModal.', 'notYetStarted')}
              accents={sortLanguages(notYetStarted)}
              onPick={selectLanguageAndCloseModal}
            />
          </>
        )}
      </DialogList>
    </Modal>
  );
}

type LanguageGroupProps = {
  title?: string;
  accents: AccentCode[];
  onPick: (accent: AccentCode) => void;
};

function LanguageGroup({ title, accents, onPick }: LanguageGroupProps) {
  const theme = useTheme();
  return (
    <View>
      {title && (
        <Text
          category="s1"
          weight="bold"
          color={theme['text-hint-color']}
          style={{ marginVertical: SPACER_SIZE.xs }}
        >
          {title}
        </Text>
      )}
      {accents.map((accent) => (
        <SimiplifiedLanguageElement key={accent} language={accent} onPress={() => onPick(accent)} />
      ))}
    </View>
  );
}
