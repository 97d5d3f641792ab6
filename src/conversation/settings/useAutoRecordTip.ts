import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { userAtom } from '@/core/state/appAtoms';
import {
  autoRecordTipVisibleAtom,
  chatMessagesAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { toolTipsShownAtom } from '@/core/state/chatSettingsAtoms';
import { isSafari } from '@/speech/microphone/browser';
import { filterMsgsUserToPartner } from '../data/chatRecords';
import { useTipShownOnce } from '../screen/useTipShownOnce';

const MESSAGES_BEFORE_TIP = 3;

/**
 * Tells the learner once that recording needn't start by itself. Gives whether the tip shows:
 * nobody speaks meanwhile, so `replay` makes up for it.
 */
export function useAutoRecordTip(replay: () => void): boolean {
  const store = useStore();
  const isOpen = useTipShownOnce('autoRecordTip', autoRecordTipVisibleAtom, replay);
  const uid = useAtomValue(userAtom)?.uid ?? '';
  const count = filterMsgsUserToPartner(useAtomValue(chatMessagesAtom), uid).length;
  /** The tip points at a button that the tutor's header doesn't have. */
  const isWithTutor = useAtomValue(talkingToTutorAtom);

  useEffect(() => {
    if (isSafari || count !== MESSAGES_BEFORE_TIP) return;
    if (!store.get(toolTipsShownAtom).autoRecordTip) store.set(autoRecordTipVisibleAtom, true);
  }, [count, store]);

  return isOpen && !isWithTutor;
}
