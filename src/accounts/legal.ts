import { firebaseCollection, settingsDocuments } from '../core/config/dataNames';
import { platformDB } from '../core/platform/app';
import { platformDoc, platformGetDoc } from '../core/platform/database';
import { compareAccountLegalTimestamps } from '../core/utils/text';
import type { UserAccount } from './types';

type LegalResult = { accepted: boolean; privacyTimeStamp: number; termsTimeStamp: number };

/** Whether the learner has accepted the legal texts as they stand, and when those last changed. */
export async function shouldShowLegalModal(userAccount: UserAccount | null): Promise<LegalResult> {
  if (!userAccount) return { accepted: false, privacyTimeStamp: 0, termsTimeStamp: 0 };
  const snapshot = await platformGetDoc(
    platformDoc(platformDB(), firebaseCollection.settings, settingsDocuments.legalTimestamps),
  );
  return compareAccountLegalTimestamps(userAccount, snapshot.data());
}
