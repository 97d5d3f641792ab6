import { type RefObject, useDeferredValue } from 'react';
import type { TextInputInstance } from 'react-native';

/**
 * How high a field is at least, in points: an iPhone's grows by itself. But it measures what the app
 * writes or takes away only with its next change, so one that nobody sees follows at once.
 */
export function useContentHeight(
  _field: RefObject<TextInputInstance | null>,
  value: string | undefined,
) {
  const isMeasured = useDeferredValue(value) === value;
  return { height: isMeasured ? 20 : 20.00001, handlers: {} };
}
