import { useEffect, useRef } from 'react';

/**
 * Handlers that tell whether a field has the focus. Losing it counts after a moment, so that a
 * button that only shows without focus does not slip under a finger that is about to press.
 */
export function useFocusReport(report?: (isFocused: boolean) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    onFocus: () => {
      clearTimeout(timer.current);
      report?.(true);
    },
    onBlur: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => report?.(false), 100);
    },
  };
}
