import { useAtomValue } from 'jotai';
import { Image, StyleSheet, View } from 'react-native';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { AVATAR_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

const PREFIX = 'components.Modals.TutorIntroModal.';

type TutorIntroModalProps = {
  knownLanguage: AccentCode;
  /** The tutor's picture; empty without one. */
  imgUrl: string;
  onConfirm: () => void;
  /** The learner stays with the partner. */
  onClose: () => void;
};

/** The tutor says what they are there for. It is open for as long as it is drawn. */
export function TutorIntroModal(props: TutorIntroModalProps) {
  const { knownLanguage, imgUrl, onConfirm, onClose } = props;
  const t = useText();
  const theme = useTheme();
  const name = useAtomValue(userAccountAtom)?.tutor?.name;
  return (
    <Modal
      visible
      title={t(PREFIX, 'title1')}
      canClose
      onClose={onClose}
      footer={
        <Group position="right">
          <Button onPress={onConfirm}>{t(PREFIX, 'button')}</Button>
        </Group>
      }
    >
      {imgUrl !== '' && (
        <View style={styles.tutor}>
          <Image source={{ uri: imgUrl }} style={styles.picture} />
          <Text weight="bold" color={theme['color-basic-500']}>
            {name ? `${name} • AI Tutor` : 'AI Tutor'}
          </Text>
        </View>
      )}
      <Text style={styles.text}>
        {t(PREFIX, 'desc1', { knownLanguage: t('helpers.languageNames.', knownLanguage) })}
      </Text>
    </Modal>
  );
}

const styles = StyleSheet.create({
  tutor: { alignItems: 'center', gap: SPACER_SIZE.sm, marginBottom: SPACER_SIZE.md },
  picture: { width: AVATAR_SIZE.xxxl, height: AVATAR_SIZE.xxxl, borderRadius: AVATAR_SIZE.xxxl },
  text: { marginBottom: SPACER_SIZE.sm },
});
