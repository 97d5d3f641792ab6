import { useState } from 'react';
import { View } from 'react-native';
import {
  type PermissionState,
  permissionResult,
} from '@/core/platform/permissions/permissionResult';
import { useText } from '@/i18n/useText';
import { MicPermissionPressable } from '@/speech/microphone/MicPermissionPressable';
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

/** A picture of the microphone button. A press asks for the microphone, and records nothing. */
export function MicrophoneButtonMockTooltip({ isListening, responseIsLoading }: MockProps) {
  const t = useText();
  const [permission, setPermission] = useState<PermissionState>(permissionResult.DENIED);
  const theme = useTheme();
  const ready = isListening ? looks.listening : looks.resting;
  const look = responseIsLoading ? looks.loading : ready;
  return (
    <View>
      {isListening && <PulsingRings color={theme['color-primary-500']} />}
      <MicPermissionPressable
        accessibilityLabel={t('common.', 'microphone')}
        disabled={responseIsLoading}
        micPermission={permission}
        setMicPermission={setPermission}
        permissionModalVisible={false}
        setShowPermissionModal={() => {}}
        style={[
          getStyles(theme).button,
          {
            backgroundColor: theme[look.background],
            borderColor: look === looks.listening ? theme['color-basic-500'] : 'transparent',
          },
        ]}
      >
        <MicrophonePicture color={theme[look.drawing]} />
      </MicPermissionPressable>
    </View>
  );
}
