import { openInbox as chooseMailApp } from 'react-native-email-link';
import { t } from '@/i18n/text';

/** Has the learner choose one of their mail apps; fails when there is none. */
export async function openInbox(_domain: string, title: string): Promise<void> {
  // On an iPhone the library would add a question and a button in English.
  await chooseMailApp({ title, message: '', cancelLabel: t('common.', 'close') });
}
