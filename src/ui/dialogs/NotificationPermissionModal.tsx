import { Linking } from 'react-native';
import { useText } from '@/i18n/useText';
import { Group } from '../base/Group';
import { Icon } from '../base/Icon';
import { Modal } from '../base/Modal';
import { Button } from '../controls/Button';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

type NotificationPermissionModalProps = { visible: boolean; onClose: () => void };

const texts = 'components.SettingsTabs.NotificationTab.permissionPopUp.';

/** Asks for notifications, which only the device's settings can still allow. */
export function NotificationPermissionModal({
  visible,
  onClose,
}: NotificationPermissionModalProps) {
  const t = useText();
  const theme = useTheme();
  const openSettings = () => {
    // Browsers have no such page.
    Linking.openSettings?.().catch((error) => console.warn('The settings did not open', error));
  };
  return (
    <Modal
      visible={visible}
      canClose
      onClose={onClose}
      title={t(texts, 'title')}
      footer={
        <Group position="right" style={{ marginTop: SPACER_SIZE.sm }}>
          <Button appearance="outline" onPress={onClose} style={{ marginRight: SPACER_SIZE.sm }}>
            {t(texts, 'close')}
          </Button>
          <Button
            onPress={openSettings}
            accessoryLeft={<Icon name="settings-2-outline" color={theme['color-basic-100']} />}
          >
            {t(texts, 'settings')}
          </Button>
        </Group>
      }
    >
      {t(texts, 'textShown1')}
    </Modal>
  );
}
