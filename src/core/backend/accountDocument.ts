import { firebaseCollection } from '../config/dataNames';
import { platformDB } from '../platform/cloud/app';
import { platformDoc } from '../platform/cloud/database';

/** Where the learner's record lies. */
export const accountDocument = (uid: string) =>
  platformDoc(platformDB(), firebaseCollection.userAccount, uid);
