import { Pressable, StyleSheet, View } from 'react-native';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { Translateable } from './useWordDetails';

const STAR_WIDTH = 40;

type WordCardProps = {
  translateable: Translateable;
  /** 0 to 100. */
  score?: number;
  favorite?: boolean;
  favoriteToggle: () => void;
  setWordModalVisible: () => void;
};

/** A word with its score and its star. A press opens everything about it. */
export function WordCard(props: WordCardProps) {
  const { translateable, score = 0, favorite, favoriteToggle, setWordModalVisible } = props;
  const { textLearn } = translateable;
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const isBig = useIsBigScreen();
  return (
    <View>
      <Pressable
        {...learnt}
        role="button"
        aria-label={`${textLearn}, ${score} %`}
        onPress={setWordModalVisible}
        style={styles.word}
      >
        <ProgressRing progress={score / 100} size={ICON_SIZE.lg} strokeWidth={6} />
        <Text size={isBig ? 'lg' : 'md'} weight="bold" style={styles.text}>
          {textLearn}
        </Text>
        <Icon name="chevron-right-outline" size="lg" color={theme['text-hint-color']} />
      </Pressable>
      <View style={styles.star}>
        <FavoriteStar textLearn={textLearn} favorite={favorite} onPress={favoriteToggle} />
      </View>
    </View>
  );
}

type FavoriteStarProps = { textLearn: string; favorite?: boolean; onPress: () => void };

/** Marks a word as a favourite, and takes the mark away again. */
export function FavoriteStar({ textLearn, favorite = false, onPress }: FavoriteStarProps) {
  const t = useText();
  return (
    <Icon
      name={favorite ? 'star' : 'star-outline'}
      aria-pressed={favorite}
      accessibilityLabel={`${t('common.', 'favorite')}: ${textLearn}`}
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
