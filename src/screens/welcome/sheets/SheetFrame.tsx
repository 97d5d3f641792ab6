import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { themeAtom } from '@/core/state/appAtoms';
import { ActionSheet } from '@/ui/dialogs/ActionSheet';
import { translucent } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/ThemeContext';

export type SheetProps = { visible: boolean; onClose: () => void };

/** What the welcome sheets share: a tinted backdrop, and half the lower edge of a big screen. */
export function SheetFrame(props: ComponentProps<typeof ActionSheet>) {
  const theme = useTheme();
  // The tint is a pale one by night, and would make the page lighter than the sheet.
  const isDark = useAtomValue(themeAtom) === 'dark';
  const { width } = useWindowDimensions();
  return (
    <ActionSheet
      {...props}
      isAlwaysSheet
      cardWidth={Math.min(Math.max(width / 2, 600), 1200)}
      backdropColor={
        isDark ? undefined : translucent(theme['background-alternative-color-2'], 0.35)
      }
    />
  );
}
