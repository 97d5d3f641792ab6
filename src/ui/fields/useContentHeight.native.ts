import { type RefObject, useState } from 'react';
import type { TextInputContentSizeChangeEvent, TextInputInstance } from 'react-native';

/** How high the text in a field is, in points. */
export function useContentHeight(
  _field: RefObject<TextInputInstance | null>,
  _value: string | undefined,
) {
  const [height, setHeight] = useState(20);
  const onContentSizeChange = (event: TextInputContentSizeChangeEvent) =>
    setHeight(event.nativeEvent.contentSize.height);
  return { height, handlers: { onContentSizeChange } };
}
