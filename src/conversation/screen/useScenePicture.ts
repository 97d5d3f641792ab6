import { useEffect, useState } from 'react';
import { getImageDownloadUrl } from '@/core/chat/imageDownloadUrl';
import { generatedImagesBucketPaths } from '@/core/config/dataNames';
import { platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { readChat } from '@/core/records/chat';
import { conversationPartnerImageUrlAtom } from '@/core/state/chatScreenAtoms';
import { getChatDocument } from '../data/chatRecords';
import type { ChatSession } from './session/chatSession';

/** Finds the picture of the scene: for the messages, the partner's avatar and the shared link. */
export function useScenePicture(session: ChatSession) {
  const [imageName, setImageName] = useState(session.chat.img);

  // The backend may still be drawing it.
  useEffect(() => {
    if (imageName) return;
    return platformOnSnapshotDocument(getChatDocument(session.transcriptId), {
      next: (snapshot) => setImageName(readChat(snapshot)?.img),
    });
  }, [imageName, session]);

  useEffect(() => {
    if (!imageName) return;
    const { predefinedImages, customImages } = generatedImagesBucketPaths;
    const folder = session.chat.isTrialConversation ? predefinedImages : customImages;
    getImageDownloadUrl(imageName, folder).then(
      (url) => session.set(conversationPartnerImageUrlAtom, url),
      (error) => console.warn('The picture of the chat is missing:', error),
    );
  }, [imageName, session]);
}
