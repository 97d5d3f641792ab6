import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/base/Text';
import { FONT_SIZE } from '@/ui/theme/sizes';

type PronunciationWrapperProps = {
  /** How the word is said; an empty text keeps the line free. */
  pronunciation?: string;
  showPronunciation?: boolean;
  fontColor?: string;
  /** The word. */
  children?: ReactNode;
};

/** A word with a line above it that says how to read it. */
export function PronunciationWrapper(props: PronunciationWrapperProps) {
  const { pronunciation, showPronunciation = false, fontColor, children } = props;
  return (
    <View style={{ alignItems: 'center', flexShrink: 1 }}>
      {showPronunciation && pronunciation !== undefined && (
        <Text size={FONT_SIZE.sm} center italics color={fontColor} style={{ userSelect: 'none' }}>
          {pronunciation}
        </Text>
      )}
      {children}
    </View>
  );
}
