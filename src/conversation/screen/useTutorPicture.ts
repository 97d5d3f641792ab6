import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { getImageDownloadUrl } from '@/core/chat/imageDownloadUrl';
import { generatedImagesBucketPaths } from '@/core/config/dataNames';
import { userAccountAtom } from '@/core/state/appAtoms';
import { tutorImageUrlAtom } from '@/core/state/chatScreenAtoms';
import type { ChatSession } from './session/chatSession';

/** Finds the picture of the learner's tutor. Without one a robot's face stands in. */
export function useTutorPicture(session: Pick<ChatSession, 'set'>) {
  const imageName = useAtomValue(userAccountAtom)?.tutor?.imageName;
  const hasPicture = useAtomValue(tutorImageUrlAtom) !== '';

  useEffect(() => {
    if (!imageName || hasPicture) return;
    getImageDownloadUrl(imageName, generatedImagesBucketPaths.tutors).then(
      (url) => session.set(tutorImageUrlAtom, url),
      (error) => console.warn("The tutor's picture is missing:", error),
    );
  }, [imageName, hasPicture, session]);
}
