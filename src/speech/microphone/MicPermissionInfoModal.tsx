import { APP_NAME } from '@/core/config/constants';
import {
  type PermissionState,
  permissionResult,
} from '@/core/platform/permissions/permissionResult';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';

const PREFIX = 'components.Modals.MicPermissionModal.';

type MicPermissionInfoModalProps = {
  permissionModalVisible: boolean;
  setShowPermissionModal: (isVisible: boolean) => void;
  micPermission: PermissionState;
};

/** Says why the microphone can't be used. Stays away while it can. */
export function MicPermissionInfoModal(props: MicPermissionInfoModalProps) {
  const { permissionModalVisible, setShowPermissionModal, micPermission } = props;
  const t = useText();
  const close = () => setShowPermissionModal(false);
  return (
    <Modal
      visible={permissionModalVisible && micPermission !== permissionResult.GRANTED}
      title={t(PREFIX, 'title')}
      canClose
      onClose={close}
      footer={
        <Group position="right">
          <Button onPress={close}>{t(PREFIX, 'ok')}</Button>
        </Group>
      }
    >
      {micPermission !== permissionResult.GRANTED && (
        <Text>{t(PREFIX, micPermission, { appName: APP_NAME })}</Text>
      )}
    </Modal>
  );
}
