import { View } from 'react-native';
import { reloadApp } from '@/core/platform/cloud/updates';
import { useText } from '@/i18n/useText';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { Button } from '../controls/Button';
import { iconPackEnum } from '../theme/iconPacks';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

/** In place of what did not arrive. */
export function ConnectionError() {
  const t = useText();
  return <Failure text={t('screens.home.', 'connectionError')} />;
}

/** In place of what broke while it was drawn. */
export function CrashNotice() {
  const t = useText();
  return <Failure text={t('common.', 'error')} />;
}

function Failure({ text }: { text: string }) {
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
        color={theme['border-shape-color']}
      />
      <Text category="s1" center style={{ maxWidth: 480 }}>
        {text}
      </Text>
      <Button onPress={() => reloadApp()}>{t('common.', 'tryAgain')}</Button>
    </View>
  );
}
