import { isWeb } from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';

/**
 * Has the app see what changed about the signed-in user, such as a verified address. Without the
 * force flag, the web page loads anew.
 */
export function refreshFirebaseUser(user: AuthUser, force = false): void {
  if (isWeb && !force) {
    globalThis.location.reload();
    return;
  }
  user.getIdToken(true).catch((error) => {
    console.error('The sign-in could not be refreshed', error);
  });
}
