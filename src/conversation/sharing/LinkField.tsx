import { View } from 'react-native';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { TextField, type TextFieldProps } from '@/ui/fields/TextField';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';

type LinkFieldProps = TextFieldProps & {
  value: string;
  /** Shows the whole link as selected. */
  isCopied: boolean;
  onCopy: () => void;
};

/** A link to read and to copy. */
export function LinkField({ isCopied, onCopy, ...field }: LinkFieldProps) {
  const t = useText();
  return (
    <TextField
      {...field}
      readOnly
      selection={{ start: 0, end: isCopied ? field.value.length : 0 }}
      accessoryRight={
        <View style={{ marginRight: SPACER_SIZE.sm }}>
          <Icon
            name="content-copy"
            pack={iconPackEnum.material}
            accessibilityLabel={t('components.ShareScene.', 'copy')}
            disabled={field.disabled}
            onPress={onCopy}
          />
        </View>
      }
    />
  );
}
