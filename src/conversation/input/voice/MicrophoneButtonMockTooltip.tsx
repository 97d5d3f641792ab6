import { View } from 'react-native';
import { MicrophonePicture } from '@/speech/microphone/MicrophonePicture';
import { getStyles } from '@/speech/microphone/microphoneStyles';
import { PulsingRings } from '@/speech/microphone/Rings';
import { useTheme } from '@/ui/theme/ThemeContext';

/** A picture of the microphone button while somebody listens. */
export function MicrophoneButtonMockTooltip() {
  const theme = useTheme();
  return (
    <View>
      <PulsingRings color={theme['color-primary-500']} />
      <View
        style={[
          getStyles(theme).button,
          {
            backgroundColor: theme['background-basic-color-1'],
            borderColor: theme['color-basic-500'],
          },
        ]}
      >
        <MicrophonePicture color={theme['background-alternative-color-2']} />
      </View>
    </View>
  );
}
