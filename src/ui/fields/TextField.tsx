import { type ReactNode, type Ref, use, useId, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { fontFamilies } from '../theme/fonts';
import { FONT_SIZE } from '../theme/sizes';
import { ThemeContext, useTheme } from '../theme/ThemeContext';
import type { Status } from '../theme/themes';
import { FieldFrame } from './FieldFrame';

export type TextFieldProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInputInstance>;
  label?: string;
  /** What is wrong with the entry; shown below it. */
  error?: string;
  status?: Status;
  size?: 'small' | 'medium' | 'large';
  disabled?: boolean;
  accessoryLeft?: ReactNode;
  accessoryRight?: ReactNode;
  /** Margins and places in the layout count for the whole, everything else for the box. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const heights = { small: 32, medium: 40, large: 48 };

/** A field for text in the kit's look. `Input` adds growing and the Enter key. */
export function TextField({
  label,
  error,
  status,
  size = 'medium',
  disabled = false,
  accessoryLeft,
  accessoryRight,
  style,
  textStyle,
  onFocus,
  onBlur,
  ...rest
}: TextFieldProps) {
  const theme = useTheme();
  const { theme: themeName } = use(ThemeContext);
  const [isFocused, setIsFocused] = useState(false);
  const errorId = useId();
  // What only the browser's field knows.
  const browserProps = {
    disabled,
    'aria-invalid': Boolean(error),
    'aria-describedby': error ? errorId : undefined,
  };
  return (
    <FieldFrame {...{ label, error, errorId, status, isFocused, disabled, style }}>
      {accessoryLeft}
      <TextInput
        aria-label={label}
        accessibilityHint={error}
        placeholderTextColor={theme['text-hint-color']}
        keyboardAppearance={themeName}
        editable={!disabled}
        {...browserProps}
        {...rest}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[
          styles.text,
          {
            minHeight: heights[size] - 2,
            color: theme[disabled ? 'text-disabled-color' : 'text-basic-color'],
          },
          textStyle,
        ]}
      />
      {accessoryRight}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    // Without it a browser's field never gets narrower than its own idea of a width.
    minWidth: 0,
    marginHorizontal: 12,
    paddingVertical: 0,
    fontFamily: fontFamilies.inter,
    // Below 16, Safari on phones zooms into the page.
    fontSize: FONT_SIZE.lg,
    outlineWidth: 0,
  },
});
