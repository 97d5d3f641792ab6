import { flushSync } from 'react-dom';

/**
 * Makes changes that the screens follow before anything else happens. A tab that wakes up would
 * first do whatever has been due since it fell asleep.
 */
export const drawNow = (change: () => void) => flushSync(change);
