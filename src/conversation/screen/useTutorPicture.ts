import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { getImageDownloadUrl } from '@/core/chat/imageDownloadUrl';
import { generatedImagesBucketPaths } from '@/core/config/dataNames';
import { userAccountAtom } from '@/core/state/appAtoms';
import { tutorImageUrlAtom } from '@/core/state/chatScreenAtoms';
import type { ChatSession } from './session/chatSession';

/** Finds the picture of the learner's tutor. Without one a robot's face stands in. */
export function useTutorPicture(session: Pick<ChatSession, 'set'>) {
  const account = useAtomValue(userAccountAtom);
  const hasPicture = useAtomValue(tutorImageUrlAtom) !== '';

  // Every change of the record is another chance for a picture that was out of reach.
  useEffect(() => {
    const imageName = account?.tutor?.imageName;
    if (!imageName || hasPicture) return;
    getImageDownloadUrl(imageName, generatedImagesBucketPaths.tutors).then(
      (url) => session.set(tutorImageUrlAtom, url),
      (error) => console.warn("The tutor's picture is missing:", error),
    );
  }, [account, hasPicture, session]);
}
