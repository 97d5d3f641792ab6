import { StyleSheet, View } from 'react-native';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { MicrophoneButtonMockTooltip } from './voice/MicrophoneButtonMockTooltip';

/** Stands for the input row over the dimmed screen, while the first recording is explained. */
export function InputRowPicture() {
  const theme = useTheme();
  return (
    <View style={[styles.row, { backgroundColor: theme['background-basic-color-2'] }]}>
      <MicrophoneButtonMockTooltip isListening />
      <View style={[styles.field, { borderColor: theme['border-basic-color-2'] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACER_SIZE.sm,
    height: '100%',
    paddingHorizontal: SPACER_SIZE.smd,
    borderRadius: CARD_RADIUS.xxl,
  },
  field: { flex: 1, height: 50, borderWidth: 1, borderRadius: 25 },
});
