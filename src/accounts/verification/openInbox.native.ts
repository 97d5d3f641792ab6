import { openInbox as chooseMailApp } from 'react-native-email-link';

/** Has the learner choose one of their mail apps; fails when there is none. */
export async function openInbox(_domain: string, title: string): Promise<void> {
  await chooseMailApp({ title });
}
