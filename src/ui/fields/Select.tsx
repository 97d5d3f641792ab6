import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { controlKeys } from '../controls/controlKeys';
import { ActionSheet } from '../dialogs/ActionSheet';
import { Popover } from '../dialogs/Popover';
import { useTheme } from '../theme/ThemeContext';
import { FieldFrame } from './FieldFrame';

type Value = string | number;
type Option<T extends Value> = {
  value: T;
  label: string;
  /** Such as a picture; shows in the field too, once the option is chosen. */
  accessoryLeft?: ReactNode;
  accessoryRight?: ReactNode;
};

type SelectProps<T extends Value> = {
  options: readonly Option<T>[];
  value: T | undefined;
  onChange: (value: T) => void;
  label?: string;
  placeholder?: string;
  /** Stands beside the placeholder. */
  placeholderAccessory?: ReactNode;
  /** Lists only what would be a change. */
  hidesChosen?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Picks one of a list that opens below the field, or as a sheet on phones. */
export function Select<T extends Value>({
  options,
  value,
  onChange,
  label,
  placeholder = '',
  placeholderAccessory,
  hidesChosen = false,
  disabled = false,
  style,
}: SelectProps<T>) {
  const theme = useTheme();
  const isBig = useIsBigScreen();
  const field = useRef<ViewInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const chosen = options.find((option) => option.value === value);
  const close = () => setIsOpen(false);
  const list = (
    <OptionList
      options={hidesChosen ? options.filter((option) => option !== chosen) : options}
      value={value}
      onPick={(picked) => {
        close();
        onChange(picked);
      }}
    />
  );
  return (
    <FieldFrame label={label} isFocused={isOpen} disabled={disabled} style={style}>
      <Pressable
        ref={field}
        role="button"
        aria-label={[label, chosen?.label ?? placeholder].filter(Boolean).join(': ')}
        aria-expanded={isOpen}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        {chosen ? chosen.accessoryLeft : placeholderAccessory}
        <Text
          numberOfLines={1}
          size="lg"
          color={chosen ? undefined : theme['text-hint-color']}
          style={styles.text}
        >
          {chosen?.label ?? placeholder}
        </Text>
        <Icon name="chevron-down-outline" size="smd" color={theme['text-hint-color']} />
      </Pressable>
      {isBig && isOpen && (
        <Popover aria-label={label ?? placeholder} anchor={field} matchesAnchor onClose={close}>
          <ScrollView style={styles.list}>{list}</ScrollView>
        </Popover>
      )}
      {!isBig && (
        <ActionSheet visible={isOpen} onClose={close} title={label ?? placeholder}>
          {list}
        </ActionSheet>
      )}
    </FieldFrame>
  );
}

type OptionListProps<T extends Value> = {
  options: readonly Option<T>[];
  value: T | undefined;
  onPick: (value: T) => void;
};

function OptionList<T extends Value>({ options, value, onPick }: OptionListProps<T>) {
  const theme = useTheme();
  const first = useRef<ViewInstance>(null);
  const hasChosen = options.some((option) => option.value === value);

  useEffect(() => {
    // The dialog around it remembers first who had the focus.
    const timer = setTimeout(() => first.current?.focus(), 50);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View role="radiogroup" {...controlKeys}>
      {options.map((option, index) => {
        const isChosen = option.value === value;
        return (
          <Pressable
            key={option.value}
            ref={isChosen || (!hasChosen && index === 0) ? first : undefined}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onPick(option.value)}
            style={({ pressed, hovered }) => [
              styles.option,
              (pressed || hovered) && { backgroundColor: theme['background-basic-color-3'] },
            ]}
          >
            {option.accessoryLeft}
            <Text size="lg" weight={isChosen ? 'bold' : undefined} style={styles.text}>
              {option.label}
            </Text>
            {option.accessoryRight}
            {isChosen && <Icon name="checkmark-outline" size="smd" />}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 38,
    paddingHorizontal: 12,
  },
  text: { flex: 1 },
  list: { maxHeight: 320 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
});
