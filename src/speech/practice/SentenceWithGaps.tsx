import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { isMobile } from '@/core/platform/device/device';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { HeardText } from '@/ui/base/HeardText';
import { Text } from '@/ui/base/Text';
import { useTheme } from '@/ui/theme/ThemeContext';
import { GAP, getGapTexts } from './gaps';

type SentenceWithGapsProps = {
  sentence: string;
  /** What the learner has chosen for the gaps. */
  selection?: string;
  isWrong: boolean;
  gapWidth: number;
  isCompact: boolean;
};

/**
 * A sentence whose gaps are lines until the learner has chosen something for them. Whoever listens hears
 * "gap" there. In browsers that stays, so that a choice doesn't make the sentence news once more.
 */
export function SentenceWithGaps(props: SentenceWithGapsProps) {
  const t = useText();
  const { sentence, selection, isWrong, gapWidth, isCompact } = props;
  const theme = useTheme();
  const { learnt, known } = useTextLanguages();
  const pieces = sentence.split(GAP);
  const isOpen = selection === undefined;
  const texts = isOpen ? [] : getGapTexts(sentence, selection);
  const category = isCompact ? 'h5' : 'h4';
  const color = theme[isWrong ? 'text-danger-color' : 'text-primary-color'];
  const line = { height: isCompact ? 2 : 4, backgroundColor: theme['color-primary-default'] };

  function showGap(place: number) {
    const word = (
      <Text category={category} color={color}>
        {texts[place]}
      </Text>
    );
    // Phones put a view's lower edge on the line of the letters, and a word in it above that.
    if (isMobile && !isOpen) return word;
    return (
      <>
        <HeardText {...known}>{t('common.', 'gap')}</HeardText>
        <View aria-live="off" style={{ minWidth: gapWidth, alignItems: 'center' }}>
          {isOpen ? <View style={[styles.line, line]} /> : word}
        </View>
      </>
    );
  }
  return (
    <Text
      {...learnt}
      category={category}
      center
      accessibilityLabel={isMobile && isOpen ? pieces.join(t('common.', 'gap')) : undefined}
    >
      {pieces.map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Fragment key={place}>
          {piece}
          {place < pieces.length - 1 && showGap(place)}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { width: '100%', borderRadius: 4 } });
