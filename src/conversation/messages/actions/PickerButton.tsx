import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';

type PickerButtonProps = {
  label: string;
  color: string;
  chevron: { name: string; color: string };
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Opens a list of answers. */
export function PickerButton({ label, color, chevron, onPress, style }: PickerButtonProps) {
  return (
    <Button
      appearance="secondary"
      accessoryRight={<Icon {...chevron} size="smd" />}
      onPress={onPress}
      style={style}
    >
      {(button) => <Text style={[button.style, styles.label, { color }]}>{label}</Text>}
    </Button>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1, marginVertical: 4, textAlign: 'right' },
});
