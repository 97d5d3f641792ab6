import { useSyncExternalStore } from 'react';
import { getCurrentLookup, onLocaleChange, type TextLookup } from './text';

/** The text lookup for components: `const t = useText()`. Draws them anew in each new language. */
export function useText(): TextLookup {
  return useSyncExternalStore(onLocaleChange, getCurrentLookup, getCurrentLookup);
}
