import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { updateLanguageUserAccount } from '@/accounts/record/userAccountWriters';
import { useCloseOnLeaving } from '@/core/navigation/useCloseOnLeaving';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { fetchedChatsAtom } from '@/core/state/chatListAtoms';
import { showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { defaultPronunciationValue } from '@/speech/segmentation';
import { showToast } from '@/ui/dialogs/toast';
import { FlagPicture } from '@/ui/languages/FlagPicture';
import { LanguageSelectModal } from '@/ui/languages/LanguageSelectModal';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE } from '@/ui/theme/sizes';
import { StatsCard } from './StatsCard';

/** The language that is being learnt. A press changes it. */
export function LearnLanguageCard() {
  const t = useText();
  const user = useAtomValue(userAtom);
  const account = useAtomValue(userAccountAtom);
  const setShowPronunciation = useSetAtom(showPronunciationAtom);
  const setFetchedChats = useSetAtom(fetchedChatsAtom);
  const [isChoosing, setChoosing] = useState(false);
  useCloseOnLeaving(() => setChoosing(false));
  const mainLanguage = account?.mainLanguage;
  if (!mainLanguage) return null;

  async function learn(accent: AccentCode) {
    if (!account) return;
    setShowPronunciation(defaultPronunciationValue(accent));
    setFetchedChats([]);
    try {
      await updateLanguageUserAccount(user, account, account.knownLanguage, accent);
    } catch (error) {
      console.error('The language was not changed:', error);
      showToast({ type: 'error', text1: t('components.SettingsTabs.LanguageTab.', 'errorSaving') });
    }
  }

  return (
    <>
      <StatsCard
        accessoryLeftContent={() => <FlagPicture accent={mainLanguage} size={ICON_SIZE.xl} />}
        title={t('helpers.languageNames.', mainLanguage)}
        subtitle={t('screens.account.statsCardSubtitles.', 'learnLanguage')}
        subtitleIcon={{ iconName: 'edit', iconPack: iconPackEnum.material }}
        onPress={() => setChoosing(true)}
      />
      <LanguageSelectModal
        languageModalVisible={isChoosing}
        setLanguageModalVisible={setChoosing}
        setSelectedLanguage={learn}
      />
    </>
  );
}
