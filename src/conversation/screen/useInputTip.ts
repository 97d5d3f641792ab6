import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { toolTipsShownAtom } from '@/core/state/chatSettingsAtoms';

/** The hint at the first recording: whether it is open, until the learner has closed it once. */
export function useInputTip() {
  const [shownTips, setShownTips] = useAtom(toolTipsShownAtom);
  const [isOpen, setIsOpen] = useState(false);

  const remember = useEffectEvent(() => setShownTips({ ...shownTips, chatInputTip: true }));
  useEffect(() => {
    if (isOpen) return () => remember();
  }, [isOpen]);

  return shownTips.chatInputTip ? undefined : { value: isOpen, setValue: setIsOpen };
}
