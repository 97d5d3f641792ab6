import { useAtom, useAtomValue, useSetAtom, useStore } from 'jotai';
import { useState } from 'react';
import { PlatformShortcuts } from '../../core/platform/PlatformShortcuts';
import { modalVisibleAtom } from '../../core/state/appAtoms';
import {
  chatSettingsVisibleAtom,
  guidedModalVisibleAtom,
  micIsListeningAtom,
} from '../../core/state/chatScreenAtoms';
import { freeModeAtom } from '../../core/state/chatSettingsAtoms';
import { GuidedConversationModal } from '../guided/GuidedConversationModal';
import { ChatSettingsModal } from './ChatSettingsModal';
import { KeyboardShortcutsModal } from './KeyboardShortcutsModal';

/** The dialogs in which the learner decides how conversations go, and the key that opens them. */
export function SettingsDialogs() {
  const store = useStore();
  const [showsSettings, setShowsSettings] = useAtom(chatSettingsVisibleAtom);
  const [showsShortcuts, setShowsShortcuts] = useState(false);
  const [offersGuided, setOffersGuided] = useAtom(guidedModalVisibleAtom);
  const setFreeMode = useSetAtom(freeModeAtom);
  const isListening = useAtomValue(micIsListeningAtom) !== 'stopped';

  return (
    <>
      <PlatformShortcuts
        keyName="shift+s"
        // The settings don't open over another dialog.
        onKeyDown={() => setShowsSettings(!showsSettings && !store.get(modalVisibleAtom))}
      />
      <ChatSettingsModal
        visible={{ value: showsSettings }}
        onClose={() => setShowsSettings(false)}
        setKeyboardShortcutsModalVisible={setShowsShortcuts}
        autoSubmitDisabled={isListening}
      />
      <KeyboardShortcutsModal visible={{ value: showsShortcuts, set: setShowsShortcuts }} />
      <GuidedConversationModal
        guidedConvModalVisible={offersGuided}
        setGuidedConvModalVisible={setOffersGuided}
        setFreeMode={setFreeMode}
      />
    </>
  );
}
