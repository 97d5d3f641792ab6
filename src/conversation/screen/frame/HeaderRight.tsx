import { View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Tooltip } from '@/ui/dialogs/Tooltip';
import { bold } from '@/ui/richText/bold';
import { tRich } from '@/ui/richText/tRich';
import { useTheme } from '@/ui/theme/ThemeContext';

type HeaderRightProps = {
  /** The hint that automatic recording can be switched off here. */
  tooltipVisible: boolean;
  setToolTipVisible: (isVisible: boolean) => void;
  /** The settings of the chat are open. */
  overflowMenuVisible: boolean;
  setOverflowMenuVisible: (isVisible: boolean) => void;
};

/** Opens and closes the settings of the chat. */
export function HeaderRight(props: HeaderRightProps) {
  const { tooltipVisible, setToolTipVisible, overflowMenuVisible, setOverflowMenuVisible } = props;
  const t = useText();
  const theme = useTheme();
  const look = { name: 'settings-2-outline', color: theme['color-primary-default'] };

  return (
    <Tooltip
      visible={tooltipVisible}
      onBackdropPress={() => setToolTipVisible(false)}
      copy={
        <View style={{ borderRadius: 100, backgroundColor: theme['background-basic-color-0'] }}>
          <Icon {...look} />
        </View>
      }
      anchor={() => (
        <Icon
          {...look}
          accessibilityLabel={t('common.', 'openChatSettings')}
          onPress={() => setOverflowMenuVisible(!overflowMenuVisible)}
        />
      )}
    >
      <Text>{tRich('screens.chat.index.autorecord2', { b: bold })}</Text>
    </Tooltip>
  );
}
