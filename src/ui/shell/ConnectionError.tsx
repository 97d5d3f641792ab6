import { View } from 'react-native';
import { reloadApp } from '@/core/platform/cloud/updates';
import { useText } from '@/i18n/useText';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { Button } from '../controls/Button';
import { iconPackEnum } from '../theme/iconPacks';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

/** In place of what can't be shown: says what to do, and does it. */
export function ConnectionError() {
  const t = useText();
  const theme = useTheme();
  return (
    <View
      role="alert"
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: SPACER_SIZE.md,
        padding: SPACER_SIZE.lg,
        backgroundColor: theme['background-basic-color-1'],
      }}
    >
      <Icon
        name="error-outline"
        pack={iconPackEnum.material}
        size={SPACER_SIZE.xxxl}
        color={theme['color-primary-300']}
      />
      <Text category="s1" center style={{ maxWidth: 480 }}>
        {t('screens.home.', 'connectionError')}
      </Text>
      <Button onPress={() => reloadApp()}>{t('common.', 'tryAgain')}</Button>
    </View>
  );
}
