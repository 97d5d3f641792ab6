import type { ChatMessageAction } from '@/core/records/message';
import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
import type { IconPackName } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { useSinglePress } from '../useSinglePress';

/** One of the answers that a tutor's question offers. */
export function ChatMessageActionButton({ element }: { element: ChatMessageAction }) {
  const { text, type, iconName, iconPack, action } = element;
  const theme = useTheme();
  const press = useSinglePress(() => action());
  const isPrimary = type === 'primary';
  const color = theme[isPrimary ? 'text-secondary-color' : 'text-primary-color'];
  const backgroundColor = theme[isPrimary ? 'color-primary-default' : 'color-secondary-default'];
  return (
    <Button
      appearance={isPrimary ? 'primary' : 'secondary'}
      icon={
        iconName && (
          <Icon name={iconName} pack={iconPack as IconPackName} size="smd" color={color} />
        )
      }
      onPress={press}
      style={{ marginHorizontal: SPACER_SIZE.md, backgroundColor }}
    >
      {text}
    </Button>
  );
}
