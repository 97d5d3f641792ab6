import { useAtom } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askMsgPermission } from '@/accounts/permissionRequests';
import { acceptedWrite } from '@/core/backend/acceptedWrite';
import { updateUserAccount } from '@/core/backend/dataOperations';
import {
  permissionResult,
  platformCheckMsgPermission,
} from '@/core/platform/permissions/permissions';
import { askedMsgPermissionsAtom } from '@/core/state/appAtoms';
import { useWish } from '@/core/storage/hooks';
import { useText } from '@/i18n/useText';
import { Spacer } from '@/ui/base/Spacer';
import { Text } from '@/ui/base/Text';
import { NotificationPermissionModal } from '@/ui/dialogs/NotificationPermissionModal';
import { Select } from '@/ui/fields/Select';
import type { LearnerProps } from './learnerProps';
import { DEFAULT_HOUR, formatHour, getReminderHours } from './reminderHours';
import { SettingsBox, SettingsRow } from './SettingsBox';
import { SettingsSavedButton } from './SettingsSavedButton';

const texts = 'components.SettingsTabs.NotificationTab.';

/** When the daily reminder comes; on phones only. */
export function NotificationsSection({ user, account }: LearnerProps) {
  const t = useText();
  const [hasAsked, setHasAsked] = useAtom(askedMsgPermissionsAtom);
  const [hour, setHour] = useState(account.remindersHour ?? DEFAULT_HOUR);
  const [status, setStatus] = useState<'open' | 'saving' | 'saved' | 'failed'>('open');
  const [isHelpOpen, setHelpOpen] = useState(false);
  /** Another choice takes back the wish to hear how a save went. */
  const makeWish = useWish();

  const choose = async (nextHour: number) => {
    makeWish();
    setStatus('open');
    const permission = await platformCheckMsgPermission().catch(() => permissionResult.UNAVAILABLE);
    if (!hasAsked || permission === permissionResult.GRANTED) setHour(nextHour);
    else setHelpOpen(true);
  };

  const storeHour = async () => {
    const permission = await askMsgPermission(user.uid, false);
    setHasAsked(true);
    if (permission !== permissionResult.GRANTED) throw new Error('Notifications are not allowed');
    await acceptedWrite(updateUserAccount({ remindersHour: hour }, user));
  };

  const save = async () => {
    const isLatest = makeWish();
    setStatus('saving');
    try {
      await storeHour();
      if (isLatest()) setStatus('saved');
    } catch (error) {
      console.error('The reminder could not be saved', error);
      if (isLatest()) setStatus('failed');
    }
  };

  return (
    <>
      <SettingsBox>
        <Text size="lg" weight="bold">
          {t(texts, 'reminderTitle')}
        </Text>
        <Spacer size="sm" />
        <SettingsRow>
          <Text size="lg" style={styles.third}>
            {t(texts, 'reminderTime')}
          </Text>
          <View style={styles.rest}>
            <Select
              options={getReminderHours(account.remindersHour).map((value) => ({
                value,
                label: formatHour(t, value, account.knownLanguage),
              }))}
              value={hour}
              onChange={choose}
              placeholder={t(texts, 'reminderTime')}
            />
          </View>
        </SettingsRow>
      </SettingsBox>
      <SettingsSavedButton
        updateSettings={save}
        loading={status === 'saving'}
        canSave={account.remindersHour === undefined || hour !== account.remindersHour}
        savedSuccess={status === 'saved'}
        savedError={status === 'failed'}
      />
      <NotificationPermissionModal visible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({ third: { flex: 1 }, rest: { flex: 2 } });
