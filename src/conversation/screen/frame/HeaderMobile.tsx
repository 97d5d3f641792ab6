import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SettingsButton } from '@/conversation/settings/SettingsButton';
import { talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { useIsLowWindow } from '@/ui/keyboard/useRoom';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { HeaderLeft, type HeaderLeftProps } from './HeaderLeft';

/** The bar at the top of small screens. */
export function HeaderMobile(props: HeaderLeftProps) {
  const theme = useTheme();
  const { top } = useSafeAreaInsets();
  const isTutor = useAtomValue(talkingToTutorAtom);
  const padding = useIsLowWindow() ? 2 : SPACER_SIZE.sm;
  const colors = isTutor
    ? {
        backgroundColor: theme['background-color-tutor'],
        borderColor: theme['background-color-tutor'],
      }
    : {
        backgroundColor: theme['background-basic-color-2'],
        borderColor: theme['border-basic-color-3'],
      };

  return (
    <View style={[styles.bar, colors, { paddingTop: top + padding, paddingBottom: padding }]}>
      <HeaderLeft {...props} />
      <SettingsButton />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACER_SIZE.md,
    borderBottomWidth: 1,
  },
});
