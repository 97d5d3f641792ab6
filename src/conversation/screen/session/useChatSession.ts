import { useAtomValue, useStore } from 'jotai';
import { useEffect, useLayoutEffect, useState } from 'react';
import { keepScreenOn } from '@/core/platform/device/keepAwake';
import { transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { useListState } from '@/core/storage/hooks';
import { soundManager } from '@/speech/sounds/soundManager';
import { createChatSession, type OpenedChat } from './chatSession';

/** The visit to this chat, from the opening of its screen to the end. */
export function useChatSession(opened: OpenedChat) {
  const store = useStore();
  const [value, { setState: setValue }, valueRef] = useListState<string>();
  const [session] = useState(() => createChatSession(store, opened, valueRef));

  useLayoutEffect(() => {
    session.open();
    return session.close;
  }, [session]);
  useEffect(() => {
    soundManager.loadSoundsForScreen('chat');
    return keepScreenOn('chat');
  }, []);

  /** Until then, the parts of the screen would still see the shared state of no chat. */
  const isOpen = useAtomValue(transcriptIdAtom) === opened.transcriptId;
  return { session, isOpen, favouritedWords: { value, setValue, valueRef } };
}
