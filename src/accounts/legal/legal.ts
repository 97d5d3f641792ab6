import { firebaseCollection, settingsDocuments } from '@/core/config/dataNames';
import { platformDB } from '@/core/platform/cloud/app';
import { platformDoc, platformGetDoc } from '@/core/platform/cloud/database';
import type { UserAccount } from '@/core/records/account';
import { compareAccountLegalTimestamps } from '@/core/utils/text';

type LegalResult = { accepted: boolean; privacyTimeStamp: number; termsTimeStamp: number };

/** Whether the learner has accepted the legal texts as they stand, and when those last changed. */
export async function shouldShowLegalModal(userAccount: UserAccount | null): Promise<LegalResult> {
  if (!userAccount) return { accepted: false, privacyTimeStamp: 0, termsTimeStamp: 0 };
  const snapshot = await platformGetDoc(
    platformDoc(platformDB(), firebaseCollection.settings, settingsDocuments.legalTimestamps),
  );
  return compareAccountLegalTimestamps(userAccount, snapshot.data());
}
