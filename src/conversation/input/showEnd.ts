import type { TextInputInstance } from 'react-native';

/** Scrolls to the end of a text that grows while nobody types. */
export function showEnd(field: TextInputInstance | null, _text: string) {
  // In the browser the field is the element itself.
  const element = field as unknown as HTMLTextAreaElement | null;
  if (element) element.scrollTop = element.scrollHeight;
}
