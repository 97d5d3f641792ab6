import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Scrolls to the end of a text that grows while nobody types: the field follows its caret. */
export function showEnd(field: RefObject<TextInput | null>) {
  const end = field.current?.props.value?.length ?? 0;
  field.current?.setSelection(end, end);
}
