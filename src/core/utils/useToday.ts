import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/** The present date, to the minute, for what stays on the screen over midnight. */
export function useToday(): Date {
  const [today, setToday] = useState(() => new Date());

  useEffect(() => {
    const refresh = () => setToday(new Date());
    const timer = setTimeout(refresh, MINUTE - (today.getTime() % MINUTE));
    // Timers stand still while the app is in the background.
    const listener = AppState.addEventListener('change', refresh);
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, [today]);

  return today;
}
