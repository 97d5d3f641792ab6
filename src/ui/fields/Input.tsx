import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, type TextInputInstance } from 'react-native';
import { hitSlopFor } from '../base/HitLayer';
import { TextField, type TextFieldProps } from './TextField';
import { useContentHeight } from './useContentHeight';

/** What the Enter key hands to `onBlur` and `onSubmitEditing`. */
type EnterEvent = { nativeEvent: object };

type InputProps = Omit<TextFieldProps, 'onBlur' | 'onSubmitEditing' | 'ref'> & {
  ref?: Ref<TextInputInstance | null>;
  /** Grows with its text up to so many lines. */
  maxLines?: number;
  /** Called when the field loses the focus and by the Enter key. */
  onBlur?: (event: EnterEvent) => void;
  onSubmitEditing?: (event: EnterEvent) => void;
};

const lineHeight = 20;
const minimumHeight = 35;

/** The app's text field. It grows with its text, and Enter ends the entry. */
export function Input({
  ref,
  maxLines = 0,
  multiline = false,
  textStyle,
  blurOnSubmit,
  onBlur,
  onSubmitEditing,
  ...rest
}: InputProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(ref, () => field.current);
  const { height, handlers } = useContentHeight(field, rest.value || rest.placeholder);
  const isMultiline = multiline || maxLines > 1;
  // An iPhone tells how high a text is only once the field is as high. There it grows by itself.
  const growsByItself = Platform.OS === 'ios' && isMultiline;

  const endEntry = (event: EnterEvent) => {
    onBlur?.(event);
    onSubmitEditing?.(event);
  };
  const hearEnter = ({ nativeEvent }: { nativeEvent: KeyPress }) => {
    // Enter also accepts a candidate while a Japanese, Chinese or Korean text is being composed.
    const isComposing = nativeEvent.isComposing || nativeEvent.keyCode === 229;
    if (nativeEvent.key === 'Enter' && !nativeEvent.shiftKey && !isComposing) {
      endEntry({ nativeEvent });
    }
  };
  // Such a field reports Enter as the end of the entry by itself, and knows about composing.
  const endsByItself = !isMultiline || blurOnSubmit === true;

  return (
    <TextField
      {...rest}
      ref={field}
      multiline={isMultiline}
      blurOnSubmit={blurOnSubmit}
      onBlur={onBlur}
      {...(endsByItself ? { onSubmitEditing: endEntry } : { onKeyPress: hearEnter })}
      {...(isMultiline ? handlers : {})}
      {...(growsByItself && { hitSlop: hitSlopFor(lineHeight) })}
      textStyle={[
        textStyle,
        maxLines > 0 && growth({ height, maxLines, isMultiline, growsByItself }),
      ]}
    />
  );
}

/** The key, and what browsers add to it. */
type KeyPress = { key: string; isComposing?: boolean; keyCode?: number; shiftKey?: boolean };

type Growth = { height: number; maxLines: number; isMultiline: boolean; growsByItself: boolean };

function growth(text: Growth) {
  const maxHeight = lineHeight * text.maxLines;
  if (text.growsByItself) {
    return { minHeight: text.height, maxHeight, marginVertical: 8, lineHeight };
  }
  const isOneLine = text.height < minimumHeight;
  // A single line sits in the middle; more of them keep away from the edges.
  const spacing = isOneLine ? { paddingTop: 7 } : { paddingTop: 0, marginVertical: 8 };
  return {
    minHeight: minimumHeight,
    height: text.height,
    maxHeight: Math.max(minimumHeight, maxHeight),
    lineHeight,
    textAlignVertical: 'top' as const,
    ...(text.isMultiline && spacing),
  };
}
