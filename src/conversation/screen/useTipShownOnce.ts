import { type Atom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { toolTipsShownAtom } from '@/core/state/chatSettingsAtoms';

/** Whether a first-use tip is open. Once closed it counts as seen. */
export function useTipShownOnce(
  tip: 'helperTip' | 'autoRecordTip',
  isOpenAtom: Atom<boolean>,
  onClose: () => void,
): boolean {
  const isOpen = useAtomValue(isOpenAtom);
  const setShownTips = useSetAtom(toolTipsShownAtom);
  const wasOpen = useRef(false);

  const end = useEffectEvent(() => {
    setShownTips((shown) => ({ ...shown, [tip]: true }));
    onClose();
  });
  useEffect(() => {
    if (wasOpen.current && !isOpen) end();
    wasOpen.current = isOpen;
  }, [isOpen]);
  return isOpen;
}
