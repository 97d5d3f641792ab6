import { useWindowDimensions, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Icon } from '@/ui/base/Icon';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { GuidedModePicture } from './GuidedModePicture';

type GuidedConversationModalProps = {
  guidedConvModalVisible: boolean;
  setGuidedConvModalVisible: (isVisible: boolean) => void;
  setFreeMode: (isFree: boolean) => void;
};

const texts = 'components.Modals.GuidedConversationModal.';

/** Offers guided mode to a learner who asks for more help. */
export function GuidedConversationModal(props: GuidedConversationModalProps) {
  const { guidedConvModalVisible, setGuidedConvModalVisible, setFreeMode } = props;
  const t = useText();
  const theme = useTheme();
  const { height } = useWindowDimensions();
  const close = () => setGuidedConvModalVisible(false);

  const footer = (
    <Group position="right" style={{ gap: SPACER_SIZE.sm, flexWrap: 'wrap' }}>
      <Button appearance="outline" onPress={close}>
        {t(texts, 'close')}
      </Button>
      <Button
        accessoryRight={
          <Icon name="arrow-ios-forward-outline" size="smd" color={theme['text-alternate-color']} />
        }
        onPress={() => {
          setFreeMode(false);
          close();
        }}
      >
        {t(texts, 'switch')}
      </Button>
    </Group>
  );
  return (
    <Modal
      visible={guidedConvModalVisible}
      canClose
      onClose={close}
      title={t(texts, 'title')}
      footer={footer}
    >
      <View style={{ alignItems: 'center', gap: SPACER_SIZE.md, marginBottom: SPACER_SIZE.sm }}>
        <GuidedModePicture height={Math.min(0.5 * height, 455)} />
        <Text center>{t(texts, 'desc')}</Text>
      </View>
    </Modal>
  );
}
