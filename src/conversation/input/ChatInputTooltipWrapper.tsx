import { useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { onInputActionViewPress } from '@/accounts/permissionRequests';
import { permissionResult } from '@/core/platform/permissions/permissionResult';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { modalVisibleAtom } from '@/core/state/appAtoms';
import {
  chatInputRefAtom,
  inputMessageAtom,
  micIsListeningAtom,
  micPermissionAtom,
} from '@/core/state/chatScreenAtoms';
import { autoRecordAtom } from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { isSafari } from '@/speech/microphone/browser';
import { useEndOnLeaving } from '@/speech/microphone/useEndOnLeaving';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { ChatInput } from './ChatInput';
import { ChatInputSend } from './ChatInputSend';
import { InputModal } from './InputModal';
import { createMessageInput, type MessageInput } from './messageInput';
import { isLearnersTurn } from './sentMessage';
import { loadListeningSounds } from './voice/listeningSounds';

type InputRowProps = {
  /** Shows and hides the hint that the app listens. */
  setToolTipVisible?: (isVisible: boolean) => void;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
};

/** Where the learner types or speaks, and sends. */
export function ChatInputTooltipWrapper(props: InputRowProps) {
  const { setToolTipVisible, hasFinishFooterAction } = props;
  const store = useStore();
  const [input] = useState(() => createMessageInput(store));
  const [isModalOpen, setModalOpen] = useState(false);
  const pressMicrophone = () => {
    if (isSafari) setModalOpen(true);
    else input.pressMicrophone();
  };

  useEffect(() => {
    loadListeningSounds();
    input.open();
    return input.close;
  }, [input]);
  useEndOnLeaving(input.stopByHand);
  useInputHandle(input, pressMicrophone);
  useListeningHint(setToolTipVisible);

  return (
    <View style={styles.row}>
      <PlatformShortcuts keyName="enter" onKeyDown={input.send} />
      <ChatInput
        input={input}
        onPressMicrophone={pressMicrophone}
        hasFinishFooterAction={hasFinishFooterAction}
      />
      <ChatInputSend onPress={input.send} />
      <InputModal showInputModal={isModalOpen} setShowInputModal={setModalOpen} />
    </View>
  );
}

/** Lets other parts of the conversation screen drive the input. */
function useInputHandle(input: MessageInput, pressMicrophone: () => void) {
  const t = useText();
  const store = useStore();
  const ref = useAtomValue(chatInputRefAtom);

  const askForMicrophone = async () => {
    const permission = await onInputActionViewPress(t, store.get(micPermissionAtom));
    store.set(micPermissionAtom, permission);
    return permission === permissionResult.GRANTED;
  };

  useImperativeHandle(ref, () => ({
    onInputMessageChange: input.replace,
    async toggleListening() {
      if (!isLearnersTurn(store)) return;
      const mayPress =
        input.isListening() || (!store.get(modalVisibleAtom) && (await askForMicrophone()));
      if (mayPress) pressMicrophone();
    },
    async startListening() {
      const isWanted = () =>
        AppState.currentState !== 'background' &&
        store.get(autoRecordAtom) &&
        !store.get(modalVisibleAtom) &&
        input.isIdle() &&
        isLearnersTurn(store);
      if (isSafari || !isWanted()) return;
      if ((await askForMicrophone()) && isWanted()) input.listen();
    },
    stopListening: input.stop,
    switchRecognizerAndRestartRecognition: (inLearnLanguage, noRestart) =>
      input.switchLanguage(!inLearnLanguage, noRestart),
  }));
}

/** The hint shows from the start of listening until the first word. */
function useListeningHint(setVisible?: (isVisible: boolean) => void) {
  const store = useStore();
  const isListening = useAtomValue(micIsListeningAtom) !== 'stopped';
  const show = useEffectEvent((isVisible: boolean) => setVisible?.(isVisible));
  useEffect(() => {
    if (!isListening) return;
    show(true);
    const stopWaiting = store.sub(inputMessageAtom, () => show(false));
    return () => {
      stopWaiting();
      show(false);
    };
  }, [isListening, store]);
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: SPACER_SIZE.smd,
    gap: 4,
  },
});
