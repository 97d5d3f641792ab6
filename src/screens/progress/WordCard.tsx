import { Pressable, StyleSheet, View } from 'react-native';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import type { Word } from '@/learning/progress/words';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { ProgressRing } from '@/ui/display/ProgressRing';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

const STAR_WIDTH = 40;

type WordCardProps = {
  word: Word;
  favoriteToggle: () => void;
  onPress: () => void;
};

/** A word with its score and its star. A press opens everything about it. */
export function WordCard({ word, favoriteToggle, onPress }: WordCardProps) {
  const theme = useTheme();
  const isBig = useIsBigScreen();
  return (
    <View>
      <Pressable
        role="button"
        aria-label={`${word.text}, ${word.score} %`}
        onPress={onPress}
        style={styles.word}
      >
        <ProgressRing progress={word.score / 100} size={ICON_SIZE.lg} strokeWidth={6} />
        <Text size={isBig ? 'lg' : 'md'} weight="bold" style={styles.text}>
          {word.text}
        </Text>
        <Icon name="chevron-right-outline" size="lg" color={theme['text-hint-color']} />
      </Pressable>
      <View style={styles.star}>
        <FavoriteStar word={word} onPress={favoriteToggle} />
      </View>
    </View>
  );
}

type FavoriteStarProps = { word: Pick<Word, 'text' | 'favorite'>; onPress: () => void };

/** Marks a word as a favourite, and takes the mark away again. */
export function FavoriteStar({ word, onPress }: FavoriteStarProps) {
  const t = useText();
  const isFavorite = word.favorite === true;
  return (
    <Icon
      name={isFavorite ? 'star' : 'star-outline'}
      aria-pressed={isFavorite}
      accessibilityLabel={`${t('common.', 'favorite')}: ${word.text}`}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  word: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACER_SIZE.md,
    padding: SPACER_SIZE.md,
  },
  text: { flex: 1, marginRight: STAR_WIDTH },
  // It lies over the card, as a button can't stand in another one.
  star: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: SPACER_SIZE.md + ICON_SIZE.lg,
    width: STAR_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
