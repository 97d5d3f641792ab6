import { type ComponentProps, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Input } from '@/ui/fields/Input';
import { useTheme } from '@/ui/theme/ThemeContext';

type SceneBuilderInputProps = Omit<ComponentProps<typeof Input>, 'ref' | 'accessoryRight'>;

/** A field of the scene's form. While nobody types in it, it is muted and can be emptied. */
export function SceneBuilderInput({ onFocus, onBlur, ...props }: SceneBuilderInputProps) {
  const t = useText();
  const theme = useTheme();
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const muted = {
    borderColor: theme['background-basic-color-4'],
    backgroundColor: theme['border-basic-color-3'],
  };

  function empty() {
    props.onChangeText?.('');
    field.current?.focus();
  }

  return (
    <Input
      size="small"
      {...props}
      ref={field}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      style={[!isFocused && props.status !== 'danger' && muted, props.style]}
      accessoryRight={
        !isFocused && props.value ? (
          <Icon
            name="close-outline"
            size="smd"
            color={theme['color-basic-500']}
            accessibilityLabel={t('common.', 'clear')}
            onPress={empty}
            style={{ marginRight: 6 }}
          />
        ) : undefined
      }
    />
  );
}
