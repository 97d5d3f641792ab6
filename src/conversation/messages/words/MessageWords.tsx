import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHAT_MESSAGE_SIZE } from '@/core/config/constants';
import { userAccountAtom } from '@/core/state/appAtoms';
import { showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { nonWhitespaceTokenizedLanguages } from '@/i18n/languages';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import {
  defaultPronunciationValue,
  getSegmentationAndPronunciation,
  type Segmentation,
} from '@/speech/segmentation';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';
import { groupWithMarks, isMark } from './marks';
import { SingleWordTranslation } from './SingleWordTranslation';

/** A text of the partner, each word of which can be tapped. */
export function MessageWords({ messageId, text }: { messageId: string; text: string }) {
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const { segmentation: words, pronunciation, wasShownBefore } = useWords(text);
  if (words.length === 0) {
    return (
      <Text {...learnt} size={CHAT_MESSAGE_SIZE}>
        {text}
      </Text>
    );
  }

  const hasPronunciation = pronunciation.length === words.length;
  const show = (index: number) => {
    const word = words[index] ?? '';
    return isMark(word) ? (
      <Text
        key={index}
        {...learnt}
        size={CHAT_MESSAGE_SIZE}
        color={theme['color-primary-default']}
        style={styles.mark}
      >
        {word}
      </Text>
    ) : (
      <SingleWordTranslation
        key={index}
        word={word}
        wordIndex={index}
        messageId={messageId}
        context={text}
        pronunciation={hasPronunciation ? pronunciation[index] : undefined}
      />
    );
  };
  return (
    <View
      aria-live={wasShownBefore ? 'off' : undefined}
      style={[styles.words, hasPronunciation && styles.withPronunciation]}
    >
      {groupWithMarks(words).map((group) => (
        <View key={group[0]} style={styles.group}>
          {group.map(show)}
        </View>
      ))}
    </View>
  );
}

/** The words of a text. Some languages need the backend to tell them apart or to read them. */
function useWords(text: string): Segmentation & { wasShownBefore?: boolean } {
  const lang = useAtomValue(userAccountAtom)?.mainLanguage ?? '';
  const wantsPronunciation = useAtomValue(showPronunciationAtom);
  const shouldGetPronunciation = wantsPronunciation && defaultPronunciationValue(lang);
  const hasSpaces = !nonWhitespaceTokenizedLanguages.includes(lang);
  const [answer, setAnswer] = useState<Segmentation & { text: string }>();

  useEffect(() => {
    if (!text || (hasSpaces && !shouldGetPronunciation)) return;
    let isWanted = true;
    getSegmentationAndPronunciation({ lang, text, shouldGetPronunciation }).then((found) => {
      if (isWanted) setAnswer({ text, ...found });
    });
    return () => {
      isWanted = false;
    };
  }, [hasSpaces, lang, text, shouldGetPronunciation]);

  if (answer?.text === text && answer.segmentation.length > 0) {
    return { ...answer, wasShownBefore: true };
  }
  return { segmentation: hasSpaces ? text.split(/\s+/).filter(Boolean) : [], pronunciation: [] };
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 4 },
  group: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 4 },
  /** As high as the line under a word. */
  mark: { marginBottom: 1 },
  /** The small lines above the words need less air over them. */
  withPronunciation: { marginTop: -8 },
});
