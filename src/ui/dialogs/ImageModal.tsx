import { useText } from '@/i18n/useText';
import { Group } from '../base/Group';
import { Modal } from '../base/Modal';
import { Button } from '../controls/Button';
import { SPACER_SIZE } from '../theme/sizes';

type ImageModalProps = {
  visible: boolean;
  onBackdropPress: () => void;
  modalProp: { modalType: 'gradient' | 'custom' | 'predefined'; onReport?: () => void };
};

/** Says that a picture was made by an AI, and lets a custom one be reported. */
export function ImageModal({ visible, onBackdropPress, modalProp }: ImageModalProps) {
  const { modalType, onReport } = modalProp;
  const t = useText();
  return (
    <Modal
      visible={visible}
      onBackdropPress={onBackdropPress}
      title={t('components.ImageModal.type.', `${modalType}.title`)}
      footer={
        <Group position="right">
          {modalType === 'custom' && (
            <Button
              appearance="outline"
              status="danger"
              onPress={onReport}
              style={{ marginRight: SPACER_SIZE.md }}
            >
              {t('components.ImageModal.type.', 'custom.report')}
            </Button>
          )}
          <Button appearance="outline" onPress={onBackdropPress}>
            {t('components.ImageModal.type.', `${modalType}.ok`)}
          </Button>
        </Group>
      }
    >
      {t('components.ImageModal.type.', `${modalType}.desc`)}
    </Modal>
  );
}
