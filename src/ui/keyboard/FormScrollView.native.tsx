import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import type { FormScrollViewProps } from './FormScrollView';
import { useFieldInView } from './useFieldInView';

export function FormScrollView({ onLayout, ...props }: FormScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const fieldInView = useFieldInView(() => scrollView.current);
  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      {...props}
      {...fieldInView}
      onLayout={(event) => {
        onLayout?.(event);
        fieldInView.onLayout();
      }}
    />
  );
}
