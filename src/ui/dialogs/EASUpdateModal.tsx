import { APP_NAME } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { Group } from '../base/Group';
import { Modal } from '../base/Modal';
import { Button } from '../controls/Button';

type EASUpdateModalProps = { visible: boolean; onConfirm: () => void };

/** Says that the app has to restart into its update. There is no way around it. */
export function EASUpdateModal({ visible, onConfirm }: EASUpdateModalProps) {
  const t = useText();
  return (
    <Modal
      visible={visible}
      title={t('components.Modals.EASUpdateModal.', 'title')}
      footer={
        <Group position="right">
          <Button onPress={onConfirm}>{t('components.Modals.EASUpdateModal.', 'button')}</Button>
        </Group>
      }
    >
      {t('components.Modals.EASUpdateModal.', 'desc1', { appName: APP_NAME })}
    </Modal>
  );
}
