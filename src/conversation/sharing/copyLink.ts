import { copyText } from '@/core/platform/device/clipboard';
import { t } from '@/i18n/text';
import { hideAllToasts, showToast } from '@/ui/dialogs/toast';

/** Puts the link on the clipboard and says so. */
export async function copyLink(link: string, confirmation: string): Promise<void> {
  hideAllToasts();
  try {
    await copyText(link);
    showToast({ type: 'info', text1: confirmation, duration: 3000, placement: 'center' });
  } catch (error) {
    reportSharingFailure(error);
  }
}

export function reportSharingFailure(error: unknown) {
  console.error('Sharing has ended in an error:', error);
  showToast({ type: 'error', text1: t('common.', 'error') });
}
