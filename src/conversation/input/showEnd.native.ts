import type { TextInputInstance } from 'react-native';

/** Scrolls to the end of a text that grows while nobody types: the field follows its caret. */
export function showEnd(field: TextInputInstance | null, text: string) {
  field?.setSelection(text.length, text.length);
}
