import type { ViewInstance } from 'react-native';

/** A message grows upwards, and would push its own beginning out of sight. */
export function bringIntoView(view: ViewInstance | null) {
  // In the browser the view is the element itself.
  (view as unknown as HTMLElement | null)?.scrollIntoView({ block: 'nearest' });
}
