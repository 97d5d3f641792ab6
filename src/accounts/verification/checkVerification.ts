import { isWeb } from '../../core/platform/device';
import { refreshFirebaseUser } from '../refreshFirebaseUser';
import type { AuthUser } from '../types';

/**
 * Has the app see whether the address is confirmed by now; on phones the new token does that. It
 * fails without a connection, where a page that loads anew would be the browser's error page.
 */
export async function checkVerification(user: AuthUser): Promise<void> {
  await user.getIdToken(true);
  if (isWeb) refreshFirebaseUser(user);
}
