import { Image } from 'react-native';
import type { AccentCode } from '@/core/records/account';
import { accentToFlagCode } from '@/i18n/languages';
import { pngFlags } from '../flags/pngFlags';
import { useTheme } from '../theme/ThemeContext';

/** The flag beside the name of a language. Its thin edge holds the white ones together. */
export function FlagPicture({ accent, size }: { accent: AccentCode; size: number }) {
  const theme = useTheme();
  return (
    <Image
      aria-hidden
      source={pngFlags[accentToFlagCode[accent]?.toUpperCase() ?? '']}
      style={{
        width: size,
        height: size,
        borderWidth: 1,
        borderRadius: 4,
        borderColor: theme['border-basic-color-1'],
      }}
    />
  );
}
