import { useSetAtom } from 'jotai';
import { authFB } from '@/core/backend/backend';
import { resetAtom as resetAppAtom } from '@/core/state/appAtoms';
import { resetAtom as resetChatListAtom } from '@/core/state/chatListAtoms';
import { resetAtom as resetChatScreenAtom } from '@/core/state/chatScreenAtoms';
import { resetStorageAtom } from '@/core/state/chatSettingsAtoms';

/** Gives the action that signs the learner out and clears what the device knows of them. */
export function useLogout(): () => void {
  const resetChatScreen = useSetAtom(resetChatScreenAtom);
  const resetChatSettings = useSetAtom(resetStorageAtom);
  const resetChatList = useSetAtom(resetChatListAtom);
  const resetApp = useSetAtom(resetAppAtom);

  return () => {
    authFB.signOut().catch((error) => console.error('Signing out failed', error));
    resetChatScreen();
    resetChatSettings();
    resetChatList();
    resetApp();
    // The screens start anew from the browser's address, which would lead the next learner back here.
    globalThis.history?.replaceState(null, '', '/');
  };
}
