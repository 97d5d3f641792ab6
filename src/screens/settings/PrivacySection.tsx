import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReauthModal } from '@/accounts/ReauthModal';
import { useLogout } from '@/accounts/useLogout';
import { authFB } from '@/core/backend/backend';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Spacer } from '@/ui/base/Spacer';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { showAlert } from '@/ui/dialogs/alert';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { deleteAccountOf } from './deletion';
import type { LearnerProps } from './learnerProps';
import { SettingsBox, SettingsRow } from './SettingsBox';

const texts = 'components.SettingsTabs.PrivacyTab.';

/** The ways out: for now, or for good. */
export function PrivacySection({ user }: LearnerProps) {
  const t = useText();
  const theme = useTheme();
  const logout = useLogout();
  const [openDialog, setOpenDialog] = useState<'reauth' | 'logout'>();
  const [isDeleting, setDeleting] = useState(false);
  const closeDialog = () => setOpenDialog(undefined);

  const deleteAccount = async () => {
    closeDialog();
    setDeleting(true);
    try {
      await deleteAccountOf(user);
      // The sign-in may have ended by itself meanwhile, and another begun.
      if (authFB.currentUser?.uid === user.uid) logout();
    } catch (error) {
      console.error('The account was not deleted', error);
      setDeleting(false);
      // Over every screen: a deletion that broke off may have closed this one.
      showAlert({
        title: t(texts, 'deleteHeading'),
        message: t('components.SettingsSavedBtn.', 'error'),
      });
    }
  };

  return (
    <SettingsBox>
      <SettingsRow>
        <View style={styles.text}>
          <Text category="s1" color={theme['color-danger-500']}>
            {t(texts, 'deleteHeading')}
          </Text>
          <Text size="sm">{t(texts, 'deleteDesc')}</Text>
        </View>
        <Button
          appearance="outline"
          status="danger"
          size="small"
          loading={isDeleting}
          style={styles.button}
          onPress={() => setOpenDialog('reauth')}
        >
          {t(texts, 'buttonLabel')}
        </Button>
      </SettingsRow>
      <Spacer size="md" />
      <SettingsRow>
        <Text style={styles.text}>{t(texts, 'logoutHeading')}</Text>
        <Button
          appearance="outline"
          status="warning"
          disabled={isDeleting}
          style={styles.button}
          onPress={() => setOpenDialog('logout')}
        >
          {t(texts, 'logoutButtonLabel')}
        </Button>
      </SettingsRow>
      <ReauthModal
        user={user}
        visible={openDialog === 'reauth'}
        onClose={closeDialog}
        onReauthSuccess={deleteAccount}
      />
      <LogoutModal visible={openDialog === 'logout'} onClose={closeDialog} onConfirm={logout} />
    </SettingsBox>
  );
}

type LogoutModalProps = { visible: boolean; onClose: () => void; onConfirm: () => void };

function LogoutModal({ visible, onClose, onConfirm }: LogoutModalProps) {
  const t = useText();
  return (
    <Modal
      visible={visible}
      title={t(texts, 'logoutModal.title')}
      canClose
      onClose={onClose}
      footer={
        <Group position="right" style={{ gap: SPACER_SIZE.sm }}>
          <Button appearance="outline" onPress={onClose}>
            {t(texts, 'logoutModal.cancel')}
          </Button>
          <Button appearance="outline" status="warning" onPress={onConfirm}>
            {t(texts, 'logoutModal.logout')}
          </Button>
        </Group>
      }
    >
      {t(texts, 'logoutModal.text')}
    </Modal>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 }, button: { maxWidth: '50%' } });
