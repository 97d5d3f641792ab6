import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';
import { onInputActionViewPress } from '@/accounts/permissionRequests';
import {
  type PermissionState,
  permissionResult,
} from '@/core/platform/permissions/permissionResult';
import { useIsMounted } from '@/core/storage/hooks';
import { useText } from '@/i18n/useText';
import { MicPermissionInfoModal } from './MicPermissionInfoModal';

type PressHandler = (event: GestureResponderEvent) => void;

type MicPermissionPressableProps = Omit<PressableProps, 'children' | 'onPress'> & {
  micPermission: PermissionState;
  setMicPermission: (state: PermissionState) => void;
  permissionModalVisible: boolean;
  setShowPermissionModal: (isVisible: boolean) => void;
  children?: ReactNode;
};

/** Passes presses on once the microphone is allowed; else asks for it, or says why it can't be used. */
export function MicPermissionPressable(props: MicPermissionPressableProps) {
  const { micPermission, setMicPermission, permissionModalVisible, setShowPermissionModal } = props;
  const { onPressIn, onPressOut, onLongPress, children, ...pressable } = props;
  const t = useText();
  /** One press asks once, however many events it has. */
  const answer = useRef<Promise<PermissionState>>(undefined);
  const isTouched = useRef(false);
  const isThere = useIsMounted();

  const onInputActionPress = async (event: GestureResponderEvent) => {
    answer.current = onInputActionViewPress(t, micPermission);
    const state = await answer.current;
    setMicPermission(state);
    const isGranted = state === permissionResult.GRANTED;
    // Some browsers forget the permission while they record: no reason to explain anything.
    setShowPermissionModal(!isGranted);
    // A browser's question can outlast the dialog that it was asked for.
    if (isGranted && isThere.current) onPressIn?.(event);
  };
  const onGranted = async (
    handler: PressHandler | null | undefined,
    event: GestureResponderEvent,
  ) => {
    if ((await answer.current) === permissionResult.GRANTED) handler?.(event);
  };
  /** Screen readers press without touching. */
  const press: PressHandler = (event) => {
    if (!isTouched.current) onInputActionPress(event).then(() => onGranted(onPressOut, event));
    isTouched.current = false;
  };

  return (
    <>
      <Pressable
        role="button"
        {...pressable}
        onPress={press}
        onPressIn={(event) => {
          isTouched.current = true;
          onInputActionPress(event);
        }}
        onPressOut={(event) => onGranted(onPressOut, event)}
        onLongPress={(event) => onGranted(onLongPress, event)}
      >
        {children}
      </Pressable>
      <MicPermissionInfoModal
        permissionModalVisible={permissionModalVisible}
        setShowPermissionModal={setShowPermissionModal}
        micPermission={micPermission}
      />
    </>
  );
}
