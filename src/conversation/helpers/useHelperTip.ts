import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { helperToolTipVisibleAtom } from '../../core/state/chatScreenAtoms';
import { toolTipsShownAtom } from '../../core/state/chatSettingsAtoms';

/** Whether the tip that points out the helpers is open. Once closed it counts as seen. */
export function useHelperTip(onClose: () => void): boolean {
  const isOpen = useAtomValue(helperToolTipVisibleAtom);
  const setShownTips = useSetAtom(toolTipsShownAtom);
  const wasOpen = useRef(false);

  const end = useEffectEvent(() => {
    setShownTips((shown) => ({ ...shown, helperTip: true }));
    onClose();
  });
  useEffect(() => {
    if (wasOpen.current && !isOpen) end();
    wasOpen.current = isOpen;
  }, [isOpen]);
  return isOpen;
}
