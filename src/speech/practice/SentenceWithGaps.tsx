import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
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

/** A sentence whose gaps are lines until the learner has chosen something for them. */
export function SentenceWithGaps(props: SentenceWithGapsProps) {
  const t = useText();
  const { sentence, selection, isWrong, gapWidth, isCompact } = props;
  const theme = useTheme();
  const { learnt, known } = useTextLanguages();
  const pieces = sentence.split(GAP);
  const texts = selection === undefined ? [] : getGapTexts(sentence, selection);
  const category = isCompact ? 'h5' : 'h4';
  const color = theme[isWrong ? 'text-danger-color' : 'text-primary-color'];
  const line = { height: isCompact ? 2 : 4, backgroundColor: theme['color-primary-default'] };

  return (
    <Text {...learnt} category={category} center>
      {pieces.map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Fragment key={place}>
          {piece}
          {place < pieces.length - 1 && (
            <View style={{ minWidth: gapWidth, alignItems: 'center' }}>
              {selection === undefined ? (
                <View
                  {...known}
                  role="img"
                  aria-label={t('common.', 'gap')}
                  style={[styles.line, line]}
                />
              ) : (
                <Text category={category} color={color}>
                  {texts[place]}
                </Text>
              )}
            </View>
          )}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { width: '100%', borderRadius: 4 } });
