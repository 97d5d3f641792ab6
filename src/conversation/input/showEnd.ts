import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Scrolls to the end of a text that grows while nobody types. */
export function showEnd(field: RefObject<TextInput | null>) {
  // In the browser the field is the element itself.
  const element = field.current as unknown as HTMLTextAreaElement | null;
  if (element) element.scrollTop = element.scrollHeight;
}
