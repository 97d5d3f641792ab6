import { Linking, Platform } from 'react-native';
import { versionNumberGreaterThan } from '@/core/chat/appUpdate';
import { APP_NAME, IOS_APPSTORE_URL, PLAY_STORE_URL } from '@/core/config/constants';
import { firebaseCollection, settingsDocuments } from '@/core/config/dataNames';
import { isDevelopment, processFlags } from '@/core/config/flags';
import { platformDB } from '@/core/platform/cloud/app';
import { platformDoc, platformGetDoc } from '@/core/platform/cloud/database';
import { t } from '@/i18n/text';
import { showAlert } from '@/ui/dialogs/alert';

type PhoneSystem = 'ios' | 'android';

/** What the makers publish about the versions in the stores. */
type VersionSettings = {
  appVersionIOS?: string;
  appVersionAndroid?: string;
  apiDevVersion?: Partial<Record<PhoneSystem, { enabled?: boolean; versionNumber?: string }>>;
};

async function readSettings(id: string) {
  const document = platformDoc(platformDB(), firebaseCollection.settings, id);
  return (await platformGetDoc(document)).data();
}

/**
 * Tells the learner about a newer version in the store. The makers try the development API with a
 * version that they name; without a word from them the API in use stays.
 */
export async function checkAppVersion(running: string | undefined): Promise<void> {
  try {
    const published: VersionSettings | undefined = await readSettings(settingsDocuments.appVersion);
    if (!published) return;
    const isIOS = Platform.OS === 'ios';
    const inStore = isIOS ? published.appVersionIOS : published.appVersionAndroid;
    if (!inStore) throw new Error('no app version found in settings doc');

    const development = published.apiDevVersion?.[isIOS ? 'ios' : 'android'];
    if (development) {
      processFlags.useDevApi =
        development.enabled === true && development.versionNumber === running;
    }
    if (versionNumberGreaterThan(inStore, running)) showNewVersion();
  } catch (error) {
    if (isDevelopment()) console.error('The app version could not be checked', error);
    showAlert({
      title: t('screens.app.', 'appVersionWarning1.title'),
      message: t('screens.app.', 'appVersionWarning1.desc2', { appName: APP_NAME }),
      buttons: [{ text: 'OK' }],
    });
  }
}

function showNewVersion() {
  const storePage = Platform.OS === 'ios' ? IOS_APPSTORE_URL : PLAY_STORE_URL;
  showAlert({
    title: t('screens.app.', 'appNewVersionWarning1.title'),
    message: t('screens.app.', 'appNewVersionWarning1.desc2', { appName: APP_NAME }),
    buttons: [{ text: 'OK', onPress: () => openOutside(storePage) }],
  });
}

/** Opens the address in the store, or whatever else the system has for it. */
export async function openOutside(address: string): Promise<void> {
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch (error) {
    console.error(`"${address}" could not be opened`, error);
  }
}

/** Whether people with this version have to install a fetched update before they go on. */
export async function checkForceEasUpdate(running: string | undefined): Promise<boolean> {
  const versions: unknown = (await readSettings(settingsDocuments.forceEasUpdate))?.versionNumbers;
  return Array.isArray(versions) && versions.includes(running);
}
