import { View } from 'react-native';
import { MicrophonePicture } from '@/speech/microphone/MicrophonePicture';
import { getStyles } from '@/speech/microphone/microphoneStyles';
import { PulsingRings } from '@/speech/microphone/Rings';
import { useTheme } from '@/ui/theme/ThemeContext';

type MockProps = { isListening?: boolean; responseIsLoading?: boolean };

const looks = {
  loading: { background: 'color-basic-transparent-400', drawing: 'color-basic-transparent-600' },
  listening: { background: 'background-basic-color-1', drawing: 'background-alternative-color-2' },
  resting: { background: 'background-alternative-color-1', drawing: 'background-basic-color-1' },
} as const;

/** A picture of the microphone button. */
export function MicrophoneButtonMockTooltip({ isListening, responseIsLoading }: MockProps) {
  const theme = useTheme();
  const ready = isListening ? looks.listening : looks.resting;
  const look = responseIsLoading ? looks.loading : ready;
  return (
    <View>
      {isListening && <PulsingRings color={theme['color-primary-500']} />}
      <View
        style={[
          getStyles(theme).button,
          {
            backgroundColor: theme[look.background],
            borderColor: look === looks.listening ? theme['color-basic-500'] : 'transparent',
          },
        ]}
      >
        <MicrophonePicture color={theme[look.drawing]} />
      </View>
    </View>
  );
}
