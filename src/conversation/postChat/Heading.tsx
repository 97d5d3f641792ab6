import type { ReactNode } from 'react';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';

export function Heading({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const isBig = useIsBigScreen();
  return (
    <Text
      role="heading"
      category={isBig ? 'h1' : 'h3'}
      center
      color={theme['color-primary-default']}
    >
      {children}
    </Text>
  );
}
