import { useAtom, useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import { PlatformShortcuts } from '@/core/platform/views/PlatformShortcuts';
import { modalVisibleAtom } from '@/core/state/appAtoms';
import {
  chatSettingsVisibleAtom,
  disablePartnerSwitchingAtom,
  guidedModalVisibleAtom,
  micIsListeningAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { GuidedConversationModal } from '../guided/GuidedConversationModal';
import { ChatSettingsModal } from './ChatSettingsModal';
import { KeyboardShortcutsModal } from './KeyboardShortcutsModal';

/** The dialogs in which the learner decides how conversations go, and the key that opens them. */
export function SettingsDialogs() {
  const store = useStore();
  const [showsSettings, setShowsSettings] = useAtom(chatSettingsVisibleAtom);
  const [showsShortcuts, setShowsShortcuts] = useState(false);
  const [offersGuided, setOffersGuided] = useAtom(guidedModalVisibleAtom);
  const isListening = useAtomValue(micIsListeningAtom) !== 'stopped';

  /** Small screens show no helpers in guided mode, and so no way back from the tutor. */
  function setFreeMode(isFree: boolean) {
    store.set(freeModeAtom, isFree);
    if (!store.get(disablePartnerSwitchingAtom)) store.set(talkingToTutorAtom, false);
  }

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
