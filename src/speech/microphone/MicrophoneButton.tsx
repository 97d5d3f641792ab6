import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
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
import { useDebounce } from '@/core/storage/hooks';
import { useText } from '@/i18n/useText';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { ThemeKey } from '@/ui/theme/themes';
import { isFirefox } from './browser';
import { MicPermissionPressable } from './MicPermissionPressable';
import { MicrophonePicture } from './MicrophonePicture';
import { getStyles } from './microphoneStyles';
import { LoudnessRing, PulsingRings } from './Rings';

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

const SWITCH_DURATION = 300;

const hop: CSSAnimationKeyframes = {
  from: { transform: [{ scale: 1 }] },
  '40%': { transform: [{ scale: 0.6 }] },
  '75%': { transform: [{ scale: 1.15 }] },
  to: { transform: [{ scale: 1 }] },
};

/** Starts and stops listening to the learner. Presses arrive only once the microphone is allowed. */
export function MicrophoneButton(props: MicrophoneButtonProps) {
  const { isListening, disabled = false, singleRingLoudness } = props;
  const t = useText();
  const theme = useTheme();
  const isStill = useReducedMotion();
  const [permission, setPermission] = useAtom(micPermissionAtom);
  const [isModalWanted, setModalWanted] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const isSent = useAtomValue(sendButtonClickedAtom);
  const setPressed = useSetAtom(microphonePressedAtom);
  const setTextInputEnabled = useSetAtom(textInputIsEnabledAtom);
  const isSwitching = useDebounce(isListening, SWITCH_DURATION) !== isListening;
  const pressIn = useFirstOf(1000, props.onPressIn);
  const pressOut = useFirstOf(500, props.onPressOut);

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
      {showsListening &&
        (singleRingLoudness === undefined ? (
          <PulsingRings color={theme['background-alternative-color-1']} />
        ) : (
          <LoudnessRing loudness={singleRingLoudness} />
        ))}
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
        <Animated.View
          style={
            isSwitching && !isStill && { animationName: hop, animationDuration: SWITCH_DURATION }
          }
        >
          <MicrophonePicture color={theme[look.picture]} />
        </Animated.View>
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
  const lastEvent = useRef(0);
  return (event) => {
    const now = Date.now();
    const isFirst = now - lastEvent.current >= pause;
    lastEvent.current = now;
    if (isFirst) handler?.(event);
  };
}
