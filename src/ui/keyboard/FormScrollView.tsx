import { ScrollView, type ScrollViewProps } from 'react-native';

export type FormScrollViewProps = Omit<ScrollViewProps, 'onScroll' | 'onFocus' | 'onBlur'>;

/**
 * Scrolls something with fields in it. The field that is being typed in stays in view above the
 * keyboard, a control answers the first tap, and a tap beside the controls puts the keyboard away.
 */
export const FormScrollView = (props: FormScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
