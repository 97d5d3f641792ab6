import type { createStore } from 'jotai';
import { onInputActionViewPress } from '@/accounts/permissionRequests';
import { APP_NAME } from '@/core/config/constants';
import { permissionResult } from '@/core/platform/permissions/permissionResult';
import { micPermissionAtom } from '@/core/state/chatScreenAtoms';
import { t } from '@/i18n/text';
import { showAlert } from '@/ui/dialogs/alert';
import { showToast } from '@/ui/dialogs/toast';

/**
 * Says why nobody listens. A microphone that was allowed before may have been blocked or unplugged
 * since, so it is asked for anew.
 */
export async function explainFailure(store: ReturnType<typeof createStore>) {
  const state = await onInputActionViewPress(t, undefined);
  store.set(micPermissionAtom, state);
  if (state === permissionResult.GRANTED) {
    const text1 = t('components.ChatColumns.MessageColumn.ChatInput.', 'recordingFailed');
    showToast({ type: 'error', text1, duration: 3000 });
    return;
  }
  const dialog = 'components.Modals.MicPermissionModal.';
  showAlert({
    title: t(dialog, 'title'),
    message: t(dialog, state, { appName: APP_NAME }),
  });
}
