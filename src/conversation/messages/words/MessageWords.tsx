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
import { heardOnly } from '@/ui/base/HeardText';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';
import { lineHeightOf } from '@/ui/theme/textStyle';
import { messageStyles } from '../bubble/messageStyles';
import { groupWithMarks, isMark } from './marks';
import { SingleWordTranslation } from './SingleWordTranslation';
import { useCopying } from './useCopying';
import { getWordLines, type Word } from './wordLines';

type MessageWordsProps = {
  messageId: string;
  text: string;
  isLearnt: boolean;
  /** Each word can be tapped. */
  isInWords: boolean;
};

/**
 * A text of the partner. Whoever sees it may get its words in its place, which come and go; whoever
 * listens keeps the whole text.
 */
export function MessageWords({ messageId, text, isLearnt, isInWords }: MessageWordsProps) {
  const { learnt } = useTextLanguages();
  const lines = useWordLines(isInWords ? text : '');
  const wordsRef = useCopying(text);
  const hasPronunciation = lines.some(([word]) => word?.pronunciation !== undefined);
  return (
    <>
      <Text
        {...(isLearnt && learnt)}
        size={CHAT_MESSAGE_SIZE}
        style={lines.length > 0 && heardOnly}
      >
        {text}
      </Text>
      <View ref={wordsRef} aria-live="off" style={hasPronunciation && styles.withPronunciation}>
        {lines.map((words, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a text keep their places
          <WordLine key={place} words={words} messageId={messageId} context={text} />
        ))}
      </View>
    </>
  );
}

type WordLineProps = { words: Word[]; messageId: string; context: string };

function WordLine({ words, ...message }: WordLineProps) {
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const show = ({ text, place, pronunciation }: Word) =>
    isMark(text) ? (
      <Text
        key={place}
        {...learnt}
        size={CHAT_MESSAGE_SIZE}
        color={theme['color-primary-default']}
        style={styles.mark}
      >
        {text}
      </Text>
    ) : (
      <SingleWordTranslation
        key={place}
        word={text}
        wordIndex={place}
        pronunciation={pronunciation}
        {...message}
      />
    );
  return (
    <View style={[messageStyles.wrapping, styles.line]}>
      {groupWithMarks(words).map((group) => (
        <View key={group[0]?.place} style={styles.group}>
          {group.map(show)}
        </View>
      ))}
    </View>
  );
}

/** The words of a text. Some languages need the backend to tell them apart or to read them. */
function useWordLines(text: string): Word[][] {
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

  if (!text) return [];
  if (answer?.text === text && answer.segmentation.length > 0) return getWordLines(answer);
  return hasSpaces ? getWordLines({ segmentation: text.split(/[^\S\n]+/), pronunciation: [] }) : [];
}

const styles = StyleSheet.create({
  line: {
    alignItems: 'flex-end',
    columnGap: 4,
    minHeight: lineHeightOf(CHAT_MESSAGE_SIZE),
  },
  group: { flexDirection: 'row', flexShrink: 1, alignItems: 'flex-end', columnGap: 4 },
  /** As high as the line under a word. */
  mark: { marginBottom: 1 },
  /** The small lines above the words need less air over them. */
  withPronunciation: { marginTop: -8 },
});
