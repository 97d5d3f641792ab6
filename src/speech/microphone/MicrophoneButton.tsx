import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { isMobile } from '@/core/platform/device/device';
import {
  permissionResult,
  platformCheckMicPermission,
} from '@/core/platform/permissions/permissions';
import {
  micPermissionAtom,
  microphonePressedAtom,
  sendButtonClickedAtom,
  textInputIsEnabledAtom,
} from '@/core/state/chatScreenAtoms';
import { useText } from '@/i18n/useText';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { ThemeKey } from '@/ui/theme/themes';
import { isFirefox } from './browser';
import { MicLogoAnimation } from './MicLogoAnimation';
import { MicPermissionPressable } from './MicPermissionPressable';
import { MicrophonePicture } from './MicrophonePicture';
import { getStyles } from './microphoneStyles';
import { RingVisualisation } from './Rings';

type PressHandler = (event: GestureResponderEvent) => void;

type MicrophoneButtonProps = {
  /** Somebody listens to the learner. */
  isListening: boolean;
  disabled?: boolean;
  onPressIn?: PressHandler;
  onPressOut?: PressHandler;
  /** After a second; on phones only. */
  onLongPress?: PressHandler;
  /** Shows one ring of this size (1 is the button's) in place of the pulsing ones. */
  singleRingLoudness?: number;
};

/** Starts and stops listening to the learner. Presses arrive only once the microphone is allowed. */
export function MicrophoneButton(props: MicrophoneButtonProps) {
  const { isListening, disabled = false, singleRingLoudness } = props;
  const t = useText();
  const theme = useTheme();
  const [permission, setPermission] = useAtom(micPermissionAtom);
  const [isModalWanted, setModalWanted] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const isSent = useAtomValue(sendButtonClickedAtom);
  const setPressed = useSetAtom(microphonePressedAtom);
  const setTextInputEnabled = useSetAtom(textInputIsEnabledAtom);
  const [wasListening, setWasListening] = useState(isListening);
  const [isSwitching, setSwitching] = useState(false);
  const pressIn = useFirstOf(1000, props.onPressIn);
  const pressOut = useFirstOf(500, props.onPressOut);

  if (wasListening !== isListening) {
    setWasListening(isListening);
    setSwitching(true);
  }

  useEffect(() => {
    platformCheckMicPermission().then((state) => {
      setPermission(state);
      if (state !== permissionResult.GRANTED) setTextInputEnabled(true);
    });
  }, [isListening]);

  const isAllowed = isFirefox || permission === permissionResult.GRANTED;
  const showsListening = isListening && isAllowed && !isSwitching && !isSent;
  const look = lookOf({ isDisabled: disabled && isAllowed, showsListening, isHovered });
  const styles = getStyles(theme);
  return (
    <View>
      {showsListening && <RingVisualisation singleRingLoudness={singleRingLoudness} />}
      <MicPermissionPressable
        accessibilityLabel={t('common.', 'microphone')}
        aria-pressed={isListening}
        disabled={disabled}
        delayLongPress={1000}
        onHoverIn={() => setHovered(true)}
        onHoverOut={() => setHovered(false)}
        micPermission={permission}
        setMicPermission={setPermission}
        permissionModalVisible={isModalWanted}
        setShowPermissionModal={setModalWanted}
        onPressIn={(event) => {
          if (isMobile) setPressed(true);
          pressIn(event);
        }}
        onPressOut={(event) => {
          if (isMobile) setPressed(false);
          pressOut(event);
        }}
        onLongPress={isMobile ? props.onLongPress : undefined}
        style={[
          styles.button,
          {
            backgroundColor: theme[look.background],
            borderColor:
              isListening && isSent && !disabled ? theme['color-basic-500'] : 'transparent',
          },
        ]}
      >
        {isSwitching || !isListening ? (
          <MicLogoAnimation
            isListening={isListening}
            isRunning={isSwitching}
            color={theme[look.picture]}
            onEnd={() => setSwitching(false)}
          />
        ) : (
          <MicrophonePicture color={theme[look.picture]} />
        )}
      </MicPermissionPressable>
    </View>
  );
}

type Look = { background: ThemeKey; picture: ThemeKey };
type LookState = { isDisabled: boolean; showsListening: boolean; isHovered: boolean };

function lookOf({ isDisabled, showsListening, isHovered }: LookState): Look {
  if (isDisabled) {
    return { background: 'color-basic-transparent-400', picture: 'color-basic-transparent-600' };
  }
  if (showsListening) {
    return { background: 'background-basic-color-1', picture: 'background-alternative-color-2' };
  }
  return {
    background: isHovered ? 'background-alternative-color-5' : 'background-alternative-color-1',
    picture: 'background-basic-color-1',
  };
}

/** Passes on the first event of a quick series; the series ends after a pause of so many milliseconds. */
function useFirstOf(pause: number, handler?: PressHandler): PressHandler {
  const lastEvent = useRef(Number.NEGATIVE_INFINITY);
  return (event) => {
    const now = performance.now();
    const isFirst = now - lastEvent.current >= pause;
    lastEvent.current = now;
    if (isFirst) handler?.(event);
  };
}
