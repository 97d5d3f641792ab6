import { useEffect, useState } from 'react';
import type { AccentCode } from '@/core/records/account';
import { getSegmentationAndPronunciation } from '@/speech/segmentation';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Where the text of a field begins, behind its flag. */
const INDENT = 49;

/** How a text in an unfamiliar script is said. */
export function PronunciationLine({ text, lang }: { text: string; lang: AccentCode }) {
  const theme = useTheme();
  const [line, setLine] = useState('');

  useEffect(() => {
    let isWanted = true;
    getSegmentationAndPronunciation({ lang, text }).then(({ segmentation, pronunciation }) => {
      // A word in a syllable script is its own reading.
      const words = pronunciation.map((reading, place) => reading || segmentation[place]);
      if (isWanted) setLine(words.join(' '));
    });
    return () => {
      isWanted = false;
    };
  }, [text, lang]);

  return (
    <Text color={theme['text-hint-color']} style={{ marginLeft: INDENT, marginTop: 4 }}>
      {line}
    </Text>
  );
}
