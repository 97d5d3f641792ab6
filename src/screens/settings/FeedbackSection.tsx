import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeedbackModal } from '@/conversation/feedback/FeedbackModal';
import { APP_NAME } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SettingsBox, SettingsRow } from './SettingsBox';

const texts = 'components.SettingsTabs.FeedbackTab.';

/** Where learners tell what they think of the app. */
export function FeedbackSection() {
  const t = useText();
  const [isFormOpen, setFormOpen] = useState(false);
  return (
    <SettingsBox>
      <SettingsRow>
        <Text style={styles.half}>{t(texts, 'desc1', { appName: APP_NAME })}</Text>
        <Button appearance="outline" onPress={() => setFormOpen(true)} style={styles.half}>
          {t(texts, 'buttonLabel')}
        </Button>
      </SettingsRow>
      <FeedbackModal
        visible={isFormOpen}
        showThanks
        submitOnCloseTimeout={2000}
        onClose={() => setFormOpen(false)}
      />
    </SettingsBox>
  );
}

const styles = StyleSheet.create({ half: { maxWidth: '50%' } });
