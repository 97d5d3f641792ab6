import { useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  TextInput,
} from 'react-native';
import { SPACER_SIZE } from '../theme/sizes';

/** Leaves the field's label and its error line in sight. */
const MARGIN = SPACER_SIZE.xl;

/**
 * Props for a list that holds fields. When the keyboard has made the list lower, they scroll to the
 * field that is being typed in.
 */
export function useFieldInView(
  getScrollView: () => ScrollViewInstance | null | undefined,
  { isInverted = false } = {},
) {
  const offset = useRef(0);
  const hasFocus = useRef(false);

  function showField() {
    const scrollView = getScrollView();
    const field = TextInput.State.currentlyFocusedInput();
    if (!hasFocus.current || !field) return;
    scrollView?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) =>
      field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
        const below = Math.max(0, fieldTop + fieldHeight + MARGIN - (top + height));
        const distance = Math.min(below, fieldTop - MARGIN - top);
        const y = offset.current + (isInverted ? -distance : distance);
        // Android also scrolls by itself when a list gets lower, and in one on its head the wrong way.
        if (distance !== 0 || isInverted) scrollView.scrollTo({ y: Math.max(0, y) });
      }),
    );
  }

  return {
    onLayout: showField,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    // The fields' events rise to the list around them.
    onFocus: () => {
      hasFocus.current = true;
      // The next field above an open keyboard changes no layout, and the phone scrolls only upright lists.
      if (isInverted) showField();
    },
    onBlur: () => {
      hasFocus.current = false;
    },
  };
}
