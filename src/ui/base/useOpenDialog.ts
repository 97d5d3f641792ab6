import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { openDialogsAtom } from '@/core/state/appAtoms';

/** Counts a dialog among the open ones for as long as it shows. */
export function useOpenDialog(visible: boolean) {
  const setOpenDialogs = useSetAtom(openDialogsAtom);
  useEffect(() => {
    if (!visible) return;
    setOpenDialogs((count) => count + 1);
    return () => setOpenDialogs((count) => count - 1);
  }, [visible, setOpenDialogs]);
}
