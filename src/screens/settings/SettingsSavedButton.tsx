import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type SettingsSavedButtonProps = {
  updateSettings: () => void;
  loading: boolean;
  /** There is a change that can be saved. */
  canSave: boolean;
  /** The last save succeeded, and nothing has changed since. */
  savedSuccess: boolean;
  /** What went wrong; true for a failure without words of its own. */
  savedError?: string | boolean;
};

const texts = 'components.SettingsSavedBtn.';

/** Saves the changes of a section, and tells how that went. */
export function SettingsSavedButton(props: SettingsSavedButtonProps) {
  const { updateSettings, loading, canSave, savedSuccess, savedError = '' } = props;
  const t = useText();
  const theme = useTheme();
  const reason = typeof savedError === 'string' ? savedError.trim() : '';
  const color = theme[savedSuccess ? 'text-success-color' : 'text-danger-color'];
  return (
    <View style={styles.block}>
      {(savedSuccess || Boolean(savedError)) && (
        <View role={savedSuccess ? 'status' : 'alert'} style={styles.status}>
          <Icon
            name={savedSuccess ? 'checkmark-outline' : 'close-outline'}
            size="sm"
            color={color}
          />
          <Text size="sm" color={color} style={styles.text}>
            {reason || t(texts, savedSuccess ? 'saved' : 'error')}
          </Text>
        </View>
      )}
      <Button
        appearance={canSave ? 'filled' : 'outline'}
        status={canSave ? 'primary' : 'basic'}
        loading={loading}
        disabled={!canSave || savedSuccess}
        onPress={updateSettings}
      >
        {t(texts, 'save')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'flex-end', alignItems: 'flex-end', marginBottom: SPACER_SIZE.sm },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  text: { flexShrink: 1 },
});
