import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { CHAT_HELPER_KEY_IDS } from '@/core/config/dataNames';
import { userAtom } from '@/core/state/appAtoms';
import { conversationPartnerImageUrlAtom } from '@/core/state/chatScreenAtoms';
import { useSyncState } from '@/core/storage/useSyncState';
import { getShortenerUrl, type SharedScene } from './sceneLink';

/** A picture that takes longer may never come, and the link works without it. */
const LINK_PICTURE_WAIT_MS = 5000;

/** The link to the open chat's scene; empty until it is found or made. It lasts for the visit. */
export function useSceneLink(chat: Omit<SharedScene, 'user' | 'pictureUrl'>) {
  const user = useAtomValue(userAtom);
  const pictureUrl = useAtomValue(conversationPartnerImageUrlAtom);
  const [link, setLink] = useSyncState('', CHAT_HELPER_KEY_IDS.shareUrl);
  const [hasFailed, setFailed] = useState(false);
  const isLoading = !link && !hasFailed && chat.transcriptId !== '';

  const findLink = useEffectEvent(async () => {
    if (!user) throw new Error('Nobody is there to share the scene.');
    return getShortenerUrl({ ...chat, user, pictureUrl });
  });
  const keepLink = useEffectEvent(setLink);
  useEffect(() => {
    if (!isLoading) return;
    let isWanted = true;
    async function load() {
      try {
        const found = await findLink();
        if (isWanted) keepLink(found);
      } catch (error) {
        console.error('The link to the scene could not be made:', error);
        if (isWanted) setFailed(true);
      }
    }
    const timer = setTimeout(load, pictureUrl ? 0 : LINK_PICTURE_WAIT_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isLoading, pictureUrl]);

  return { link, isLoading, hasFailed, retry: () => setFailed(false) };
}
