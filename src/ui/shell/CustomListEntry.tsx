import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Text } from '../base/Text';
import { SPACER_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

const bullets: Record<'circle' | 'square' | 'diamond', ViewStyle> = {
  circle: { borderRadius: SPACER_SIZE.md },
  square: { borderRadius: 0 },
  diamond: { borderRadius: 0, transform: [{ rotate: '45deg' }] },
};

type CustomListEntryProps = {
  text?: string;
  /** Taken rather than the text. */
  children?: ReactNode;
  bulletType?: keyof typeof bullets;
  hasBottomMargin?: boolean;
};

/** A row of a list, with its bullet. */
export function CustomListEntry({
  text,
  children,
  bulletType = 'circle',
  hasBottomMargin = false,
}: CustomListEntryProps) {
  const theme = useTheme();
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'flex-start',
        paddingHorizontal: SPACER_SIZE.md,
        marginBottom: hasBottomMargin ? SPACER_SIZE.md : 0,
      }}
    >
      <View
        style={{
          width: SPACER_SIZE.sm,
          height: SPACER_SIZE.sm,
          marginRight: SPACER_SIZE.md,
          marginTop: SPACER_SIZE.sm,
          backgroundColor: theme['color-primary-default'],
          ...bullets[bulletType],
        }}
      />
      {children ?? (text && <Text size="md">{text}</Text>)}
    </View>
  );
}
