import { useEffect, useEffectEvent, useRef } from 'react';

const FIRST_CHECK = 8000;
const PERIOD = 12000;
const MOST_CHECKS = 10;

/** While the home screen is looked at: asks for a conversation, again and again, until there is one. */
export function useNewChatWatch(watch: {
  isFocused: boolean;
  /** There is none to start. */
  isNeeded: boolean;
  request: () => Promise<unknown>;
}) {
  /** Counted over the screen's whole life. */
  const checks = useRef(0);

  const checkForIncompletedChats = useEffectEvent(() => {
    // A failure is logged where it happens, and the next check tries again.
    if (watch.isNeeded) watch.request().catch(() => {});
    return watch.isNeeded;
  });

  useEffect(() => {
    if (!watch.isFocused) return;
    let repetition: ReturnType<typeof setInterval> | undefined;
    const first = setTimeout(() => {
      checkForIncompletedChats();
      repetition = setInterval(() => {
        const isNeeded = checkForIncompletedChats();
        checks.current += 1;
        if (!isNeeded || checks.current > MOST_CHECKS) clearInterval(repetition);
      }, PERIOD);
    }, FIRST_CHECK);
    return () => {
      clearTimeout(first);
      clearInterval(repetition);
    };
  }, [watch.isFocused]);
}
