import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { KEYS_STRING } from '@/core/config/dataNames';
import { legalAtom, shownTutorialAtom, userAccountAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useSyncState } from '@/core/storage/useSyncState';
import { achievementId, addAchievementToUser } from '@/learning/achievements';
import { sheets } from '../home/lazyParts';
import { chooseSheet, monthsBeforeNewName, type SheetName } from './sheetRules';

/** Greets a learner on the home screen with what is new to them, once on each device. */
export function WelcomeSheet({ isFocused }: { isFocused: boolean }) {
  const account = useAtomValue(userAccountAtom);
  const hasAcceptedTerms = useAtomValue(legalAtom) === 0;
  const hasSeenTutorial = useAtomValue(shownTutorialAtom);
  const isBigScreen = useIsBigScreen();
  const [rebranding, setRebranding] = useSyncState(false, KEYS_STRING.WAS_REBRANDING_SHEET_SHOWN);
  const [legacy, setLegacy] = useSyncState(false, KEYS_STRING.WAS_LEGACY_SHEET_SHOWN);
  const [tutorial, setTutorial] = useSyncState(false, KEYS_STRING.WAS_ONBOARDING_SHEET_SHOWN);
  const [currentSheet, setCurrentSheet] = useState<SheetName | null>(null);
  const [isSheetVisible, SetSheetVisibility] = useState(false);

  const HandleSheetVibility = useEffectEvent(() => {
    const wasShown = { rebranding, legacy, tutorial: tutorial || hasSeenTutorial };
    const due = account && chooseSheet({ account, isBigScreen, wasShown });
    if (!due) return;
    setCurrentSheet(due);
    SetSheetVisibility(true);
  });
  // The legal terms come first: a sheet would cover their dialog.
  useEffect(() => {
    if (isFocused && hasAcceptedTerms) HandleSheetVibility();
  }, [isFocused, hasAcceptedTerms]);

  function handleClosingRebrandingSheet() {
    setRebranding(true);
    // Who has heard of the new name needs no news from before it.
    setLegacy(true);
    if (!account) return;
    addAchievementToUser(account.userId, monthsBeforeNewName(account), achievementId.KLB_OG).catch(
      (error) => console.error('The badge of an early learner was not stored:', error),
    );
  }

  function close() {
    if (!isSheetVisible) return;
    SetSheetVisibility(false);
    if (currentSheet === 'tutorial') setTutorial(true);
    else if (currentSheet === 'legacy') setLegacy(true);
    else handleClosingRebrandingSheet();
  }

  if (!currentSheet) return null;
  const Sheet = sheets[currentSheet];
  return <Sheet visible={isSheetVisible && isFocused} onClose={close} />;
}
