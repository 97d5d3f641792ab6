import { reloadApp } from '@/core/platform/cloud/updates';
import { isWeb } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';

/**
 * Has the app see whether the address is confirmed by now, and the backend by a new token. It fails
 * without a connection, where a page that loads anew would be the browser's error page. Whoever has
 * left meanwhile keeps the page, and what they have begun on it.
 */
export async function checkVerification(user: AuthUser, isWanted: () => boolean): Promise<void> {
  await user.getIdToken(true);
  if (!isWeb) await user.reload();
  else if (isWanted()) await reloadApp();
}
