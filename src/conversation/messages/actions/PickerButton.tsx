import { Icon } from '@/ui/base/Icon';
import { Button } from '@/ui/controls/Button';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Opens a list of answers. */
export function PickerButton({ label, onPress }: { label: string; onPress: () => void }) {
  const theme = useTheme();
  return (
    <Button
      appearance="secondary"
      accessoryRight={
        <Icon name="chevron-down-outline" size="smd" color={theme['text-primary-color']} />
      }
      onPress={onPress}
      style={{ marginHorizontal: SPACER_SIZE.md }}
    >
      {label}
    </Button>
  );
}
