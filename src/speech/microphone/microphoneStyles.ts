import { StyleSheet } from 'react-native';
import { ICON_SIZE } from '@/ui/theme/sizes';
import type { Theme } from '@/ui/theme/themes';

/** The round button, the rings around it and the place of its picture. */
export const getStyles = (theme: Theme) =>
  StyleSheet.create({
    button: {
      width: ICON_SIZE.xxl,
      height: ICON_SIZE.xxl,
      borderRadius: 100,
      borderWidth: 1,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
    },
    logoAnimation: {
      width: 85,
      height: 85,
      top: 4,
      left: 1,
      backgroundColor: theme['color-primary-default'],
    },
    ring: {
      position: 'absolute',
      top: 0,
      left: 0,
      width: ICON_SIZE.xxl,
      height: ICON_SIZE.xxl,
      borderRadius: 40,
      borderWidth: 5,
      borderColor: theme['color-primary-default'],
      pointerEvents: 'none',
    },
  });
