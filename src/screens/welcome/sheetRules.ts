import { isLegacyUser } from '@/core/chat/chatHelpers';
import type { UserAccount } from '@/core/records/account';
import { getTotalNumberOfChats } from '@/core/utils/account';

export type SheetName = 'rebranding' | 'legacy' | 'tutorial';

/** When the app got its name, in seconds. */
const NEW_NAME_SINCE = 1705998696;
const MONTH = 2629743;

type Situation = {
  account: UserAccount;
  isBigScreen: boolean;
  /** What this device has shown already. */
  wasShown: Record<SheetName, boolean>;
};

/** The sheet that is due, if any. */
export function chooseSheet({ account, isBigScreen, wasShown }: Situation): SheetName | null {
  const isPreRebrandingUser = monthsBeforeNewName(account) > 0;
  if (isPreRebrandingUser && !wasShown.rebranding) return 'rebranding';
  if (isLegacyUser(account) && !wasShown.legacy) return 'legacy';
  // Whoever has come beyond their first conversation knows the app, also on a new device.
  const isNewcomer = getTotalNumberOfChats(account) <= 1;
  return isBigScreen && isNewcomer && !wasShown.tutorial ? 'tutorial' : null;
}

/** Started months between the account's creation and the new name; 0 for a younger account. */
export function monthsBeforeNewName({ created }: UserAccount): number {
  return created ? Math.max(0, Math.ceil((NEW_NAME_SINCE - created.seconds) / MONTH)) : 0;
}
