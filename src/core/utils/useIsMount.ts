import { useEffect, useRef } from 'react';

/** True while a component renders for the first time. */
export function useIsMount(): boolean {
  'use no memo'; // the flag changes without a render of its own
  const isFirstRender = useRef(true);
  useEffect(() => {
    isFirstRender.current = false;
  }, []);
  return isFirstRender.current;
}
