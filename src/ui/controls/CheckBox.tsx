import { type ReactNode, useId } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { HitLayer, hitSlopFor } from '../base/HitLayer';
import { Icon } from '../base/Icon';
import { Text, type TextProps } from '../base/Text';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import type { Status } from '../theme/themes';
import { controlKeys } from './controlKeys';

type CheckBoxProps = Omit<PressableProps, 'style' | 'children' | 'onPress' | 'disabled'> & {
  checked?: boolean;
  onChange?: (checked: boolean, indeterminate: boolean) => void;
  disabled?: boolean;
  /** Colours the label. */
  status?: Status;
  /** Keeps the label from ticking the box. */
  neverChange?: boolean;
  fullWidth?: boolean;
  size?: TextProps['size'];
  style?: StyleProp<ViewStyle>;
  /** The label: a text, or an element that is drawn as it is. */
  children?: ReactNode;
};

/** A box to tick, with its label. */
export function CheckBox(props: CheckBoxProps) {
  const { children, status, size, fullWidth, neverChange, ...boxProps } = props;
  const { checked, onChange } = boxProps;
  const theme = useTheme();
  const labelId = useId();
  const isText = typeof children === 'string';
  const canPressLabel = onChange && typeof checked === 'boolean' && !neverChange;

  return (
    <View style={styles.row}>
      <Box
        {...(isText ? { accessibilityLabel: children } : { 'aria-labelledby': labelId })}
        {...boxProps}
      />
      <Pressable
        nativeID={labelId}
        // The box beside it is the control; this only makes it easier to hit.
        focusable={false}
        tabIndex={-1}
        disabled={!canPressLabel || boxProps.disabled}
        onPress={() => onChange?.(!checked, false)}
        style={[styles.label, fullWidth && { width: '100%' }]}
      >
        {isText ? (
          <Text
            size={size}
            color={theme[status ? (`color-${status}-500` as const) : 'color-basic-800']}
          >
            {children}
          </Text>
        ) : (
          children
        )}
      </Pressable>
    </View>
  );
}

const SIDE = 24;

type BoxProps = Omit<CheckBoxProps, 'children' | 'status' | 'size' | 'fullWidth' | 'neverChange'>;

function Box({ checked = false, onChange, disabled = false, style, ...rest }: BoxProps) {
  const theme = useTheme();
  const toggle = () => onChange?.(!checked, false);
  const fill = disabled ? theme['color-basic-disabled'] : theme['color-primary-default'];
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      hitSlop={hitSlopFor(SIDE)}
      {...rest}
      {...controlKeys}
      disabled={disabled}
      onPress={toggle}
      style={[
        styles.box,
        { borderColor: checked ? fill : theme['color-basic-500'] },
        checked && { backgroundColor: fill },
        style,
      ]}
    >
      <HitLayer slop={hitSlopFor(SIDE)} />
      {checked && <Icon name="checkmark-outline" size={18} color={theme['text-alternate-color']} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    paddingHorizontal: SPACER_SIZE.sm,
  },
  box: {
    width: SIDE,
    height: SIDE,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 7,
  },
});
