import { type RefObject, useEffectEvent, useLayoutEffect, useState } from 'react';
import { type TextInputInstance, useWindowDimensions } from 'react-native';

/** How high the text in a field is, in points. */
export function useContentHeight(
  field: RefObject<TextInputInstance | null>,
  value: string | undefined,
) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(20);
  const measure = () => {
    // In the browser the field is the element itself.
    const element = field.current as unknown as HTMLTextAreaElement | null;
    if (element?.tagName === 'TEXTAREA') setHeight(measureText(element));
  };
  const measureAgain = useEffectEvent(measure);
  useLayoutEffect(() => measureAgain(), [value, width]);
  return { height, handlers: { onContentSizeChange: measure } };
}

/** A text area never reports less than its own height, so it is measured without one. */
function measureText(element: HTMLTextAreaElement) {
  const { style, parentElement } = element;
  const { height, minHeight, paddingTop } = style;
  // The box around it keeps its height meanwhile, or the page might scroll.
  const boxHeight = parentElement?.style.minHeight ?? '';
  if (parentElement) parentElement.style.minHeight = `${parentElement.offsetHeight}px`;
  Object.assign(style, { height: '0', minHeight: '0', paddingTop: '0' });
  const measured = element.scrollHeight;
  Object.assign(style, { height, minHeight, paddingTop });
  if (parentElement) parentElement.style.minHeight = boxHeight;
  return measured;
}
