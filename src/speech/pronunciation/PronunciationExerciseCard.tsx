import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hashString } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { Card } from '@/ui/base/Card';
import { ConditionalWrapper } from '@/ui/base/ConditionalWrapper';
import { HeardText } from '@/ui/base/HeardText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { MicrophoneButton } from '../microphone/MicrophoneButton';
import { PronunciationWrapper } from '../PronunciationWrapper';
import { useAnnouncement } from '../practice/useAnnouncement';
import { EmojiReward } from '../rewards/EmojiReward';
import { TTSButton } from '../TTSButton';
import { TranslationRow } from './TranslationRow';
import {
  mergePronunciationWords,
  type PronunciationExercise,
  usePronunciationExercise,
} from './usePronunciationExercise';
import { sanitize, type WordEntry } from './wordScores';

const PREFIX = 'components.exercises.pronunciation.';

/** So many results without success, and the learner may go on. */
const ENOUGH_TRIES = 3;

type PronunciationExerciseCardProps = PronunciationExercise & {
  /** Whether the learner may say something else than the sentence that was given. */
  canEditTranslation?: boolean;
  /** The width that the owner has for it. */
  cardWidth?: number;
  wrapInCard?: boolean;
};

/** The learner reads a sentence aloud and sees, word by word, how well it went. */
export function PronunciationExerciseCard(props: PronunciationExerciseCardProps) {
  const { textToPronounce, canEditTranslation = true, cardWidth, wrapInCard = false } = props;
  const t = useText();
  const exercise = usePronunciationExercise(props);
  const { words, state, reading } = exercise;
  const isSmall = (cardWidth !== undefined && cardWidth < 400) || textToPronounce.length > 45;
  /** The same sentence is celebrated once. */
  const [rewarded, setRewarded] = useState<string[]>([]);
  const mayGoOn = exercise.tries >= ENOUGH_TRIES && state !== 'success';
  const missed = words?.filter(({ status }) => ['danger', 'warning'].includes(status)) ?? [];

  return (
    <ConditionalWrapper
      condition={wrapInCard}
      wrapper={(children) => (
        <Card padding="md" radius="xl" pressable={false}>
          {children}
        </Card>
      )}
    >
      <View style={!wrapInCard && { marginTop: SPACER_SIZE.sm }}>
        <View style={[styles.row, { marginBottom: SPACER_SIZE.md }]}>
          {state === 'success' && words && (
            <Reward words={words} rewarded={rewarded} setRewarded={setRewarded} />
          )}
          <Title>{t(PREFIX, `title.${state}`)}</Title>
        </View>
        {words ? (
          <WordRow {...exercise} words={words} isSmall={isSmall} />
        ) : (
          <Spinner size="large" />
        )}
        <View aria-live="polite">
          {missed.length > 0 && state === 'default' && (
            <Mistake key={exercise.tries} missed={missed} mayGoOn={mayGoOn} />
          )}
        </View>
        <TranslationRow
          text={exercise.meaning}
          canEdit={canEditTranslation}
          onEnd={exercise.onTranslationBlur}
        />
        {words && (
          <View style={[styles.row, { marginTop: SPACER_SIZE.md, gap: SPACER_SIZE.sm }]}>
            <TTSButton text={mergePronunciationWords(words)} speed="slow" ttsButtonType="message" />
            <TTSButton
              text={mergePronunciationWords(words)}
              speed="normal"
              ttsButtonType="message"
            />
          </View>
        )}
        <View style={[styles.row, { marginTop: 2 * SPACER_SIZE.md }]}>
          {mayGoOn ? (
            <Button onPress={exercise.skip}>{t(PREFIX, 'continue')}</Button>
          ) : (
            <MicrophoneButton
              isListening={reading.isListening}
              singleRingLoudness={reading.loudness}
              onPressIn={
                reading.isListening ? reading.stopPronunciation : reading.startPronunciationOnce
              }
            />
          )}
        </View>
      </View>
    </ConditionalWrapper>
  );
}

function Title({ children }: { children: string }) {
  const theme = useTheme();
  return (
    <Text size="xxl" weight="bold" color={theme['text-hint-color']} aria-live="polite">
      {children}
    </Text>
  );
}

/** Tells whoever listens what the others see. Each try needs a new one: nobody hears a text that stays. */
function Mistake({ missed, mayGoOn }: { missed: WordEntry[]; mayGoOn: boolean }) {
  const t = useText();
  const verdict = `${t(PREFIX, 'title.mistake')}: ${mergePronunciationWords(missed)}`;
  const text = mayGoOn ? `${verdict} – ${t(PREFIX, 'continue')}` : verdict;
  useAnnouncement(text);
  return <HeardText>{text}</HeardText>;
}

type RewardProps = {
  words: WordEntry[];
  rewarded: string[];
  setRewarded: (sentences: string[]) => void;
};

function Reward({ words, rewarded, setRewarded }: RewardProps) {
  const sentence = sanitize(words.map(({ word }) => word).join(''));
  return (
    <EmojiReward
      count={2}
      showOriginEmoji
      hashNumber={hashString(JSON.stringify(words))}
      wasAlreadyRewarded={rewarded.includes(sentence)}
      onAnimationEnd={() => setRewarded([...rewarded, sentence])}
      style={{ marginRight: SPACER_SIZE.sm }}
    />
  );
}

type WordRowProps = {
  words: WordEntry[];
  pronunciations: string[];
  showPronunciation: boolean;
  isSmall: boolean;
};

function WordRow({ words, pronunciations, showPronunciation, isSmall }: WordRowProps) {
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const colors = {
    default: theme['text-basic-color'],
    danger: theme['text-danger-color'],
    warning: theme['text-warning-color'],
    success: theme['text-success-color'],
  };
  const isPaired = pronunciations.length === words.length;
  return (
    <View style={[styles.row, { flexWrap: 'wrap', alignItems: 'flex-end' }]}>
      {words.map(({ word, status }, place) => (
        <PronunciationWrapper
          // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice and keeps its place
          key={place}
          pronunciation={isPaired ? pronunciations[place] : undefined}
          showPronunciation={showPronunciation}
        >
          <Text {...learnt} category={isSmall ? 'h5' : 'h4'} color={colors[status]}>
            {place < words.length - 1 ? `${word} ` : word}
          </Text>
        </PronunciationWrapper>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
