import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOutLeft } from 'react-native-reanimated';
import { shuffleArray } from '@/core/utils/random';
import { capitalizeFirstLetter } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Card } from '@/ui/base/Card';
import { HeardText } from '@/ui/base/HeardText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { AlertShakeWrapper } from '../rewards/AlertShakeWrapper';
import { EmojiReward } from '../rewards/EmojiReward';
import { beginsWithGap, GAP } from './gaps';
import { SentenceWithGaps } from './SentenceWithGaps';
import { useAnnouncement } from './useAnnouncement';
import { type FillInTheBlanks, useFillInTheBlanks } from './useFillInTheBlanks';

type FillInTheBlanksCardProps = FillInTheBlanks & {
  /** Of the whole sentence. */
  sentenceTranslationComplete: string;
  /** The width that the owner has for it. */
  cardWidth: number;
};

const verdicts = { right: 'title.success', wrong: 'title.mistake' } as const;

/**
 * The learner picks the word that belongs into the gap. Stands in a live region, which reads the sentence
 * out when it comes.
 */
export function FillInTheBlanksCard(props: FillInTheBlanksCardProps) {
  // Another sentence is another exercise, with its own order and its own speech.
  return <Exercise key={props.sentence + props.options} {...props} />;
}

function Exercise(props: FillInTheBlanksCardProps) {
  const t = useText();
  const { sentence, cardWidth, isInputMode = false, shouldPlayTTS } = props;
  const theme = useTheme();
  const { selection, result, select, onShaken } = useFillInTheBlanks(props);
  // The model that writes the exercises may give a word twice.
  const [options] = useState(() => shuffleArray([...new Set(props.options)]));
  const isCompact = cardWidth < 400;
  const longest = Math.max(...options.map((option) => option.length));
  const verdict = result && t('components.exercises.shuffledSentenceInput.', verdicts[result]);
  // In a conversation the partner may still be speaking.
  useAnnouncement(isInputMode ? undefined : sentence.replaceAll(GAP, t('common.', 'gap')));
  useAnnouncement(verdict);

  const content = (
    <Card
      pressable={false}
      radius="xl"
      padding={isInputMode ? 'na' : 'md'}
      withBorder={!isInputMode}
      style={[
        styles.card,
        isInputMode
          ? { width: '100%' }
          : [styles.standalone, { width: cardWidth, minHeight: cardWidth + 75 }],
      ]}
    >
      <SentenceWithGaps
        sentence={sentence}
        selection={selection}
        isWrong={result === 'wrong'}
        gapWidth={16 * longest}
        isCompact={isCompact}
      />
      <Text size="lg" italics center color={theme['text-hint-color']}>
        {props.sentenceTranslationComplete}
      </Text>
      <View role="group" aria-live="off" style={styles.options}>
        {options.map((option) => (
          <Option
            key={option}
            label={beginsWithGap(sentence) ? capitalizeFirstLetter(option) : option}
            size={isCompact ? 'medium' : 'large'}
            result={option === selection ? result : undefined}
            isFirstTry={props.tryNumber === 0}
            wasRewarded={props.alreadyRewardedVocab?.value.includes(sentence + option)}
            onPress={() => select(option)}
            onShaken={onShaken}
          />
        ))}
      </View>
      {!isInputMode && (
        <View aria-live="off" style={styles.speaker}>
          <Icon
            name={shouldPlayTTS.value ? 'volume-up' : 'volume-off'}
            pack={iconPackEnum.material}
            color={theme['color-basic-focus-border']}
            accessibilityLabel={t('common.', 'listen')}
            aria-pressed={shouldPlayTTS.value}
            onPress={() => shouldPlayTTS.setValue(!shouldPlayTTS.value)}
          />
        </View>
      )}
    </Card>
  );
  return (
    <>
      {isInputMode ? (
        content
      ) : (
        // It comes into the page once more to fly out, which is no news.
        <Animated.View exiting={FadeOutLeft} aria-live={result && 'off'}>
          {content}
        </Animated.View>
      )}
      <HeardText aria-live="polite">{verdict}</HeardText>
    </>
  );
}

type OptionProps = {
  label: string;
  size: 'medium' | 'large';
  /** Only for the option that was chosen. */
  result?: 'right' | 'wrong';
  isFirstTry: boolean;
  wasRewarded?: boolean;
  onPress: () => void;
  onShaken: () => void;
};

function Option({ label, size, result, isFirstTry, wasRewarded, onPress, onShaken }: OptionProps) {
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const mark = result && (
    <Icon
      name={result === 'right' ? 'checkmark-outline' : 'close-outline'}
      size="smd"
      color={theme['text-alternate-color']}
    />
  );
  const reward = <EmojiReward count={2} hashNumber={0} wasAlreadyRewarded={wasRewarded} />;
  const statuses = { right: 'success', wrong: 'danger' } as const;
  return (
    <AlertShakeWrapper
      animateCondition={result === 'wrong'}
      onAnimationEnd={onShaken}
      style={styles.option}
    >
      <Button
        {...learnt}
        size={size}
        appearance={result ? 'filled' : 'outline'}
        status={result ? statuses[result] : 'primary'}
        onPress={onPress}
        accessoryLeft={result === 'right' && isFirstTry ? reward : mark}
      >
        {label}
      </Button>
    </AlertShakeWrapper>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'space-evenly', gap: SPACER_SIZE.md },
  options: { alignItems: 'center', width: '100%', gap: SPACER_SIZE.smd },
  speaker: { position: 'absolute', right: SPACER_SIZE.md, bottom: SPACER_SIZE.md },
  standalone: { paddingBottom: SPACER_SIZE.xl },
  option: { width: '80%' },
});
