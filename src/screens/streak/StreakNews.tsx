import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CelebrationFrame } from '@/conversation/postChat/CelebrationFrame';
import { getRandomEmoji } from '@/core/chat/chatHelpers';
import type { StreakDotFillType } from '@/core/records/progress';
import { userAccountAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { randomLocalesText } from '@/i18n/text';
import { useText } from '@/i18n/useText';
import { getNextStreakFillType, getStreakCounts, getStreakRow } from '@/learning/streakRules';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { FlameHeader } from './FlameHeader';
import { getStreakTypeFromFillTypes } from './postChatStreakState';
import { dotSize } from './StreakDot';
import { StreakDotRow } from './StreakDotRow';
import { StreakHeaderText } from './StreakHeaderText';
import { StreakSmallIndicator } from './StreakSmallIndicator';
import { TutorTextBubble } from './TutorTextBubble';
import { useTimeline } from './useTimeline';

const WEEK = 7;
const NUMBER_OF_MESSAGES = 16;
const COLUMN_WIDTH = 700;

/** Each step begins when the one before it has been seen. */
const steps = { dot: 1000, header: 1800, tutor: 3100, counter: 3900 };

type StreakNewsProps = {
  /** What today was when the conversation began. */
  todayAtStart: StreakDotFillType;
  /** The six days before it, where the caller knows them. */
  pastFillTypes?: StreakDotFillType[];
  onFinish: () => void;
};

/** Today's dot is filled, the flame grows, and the tutor has something to say about it. */
export function StreakNews({ todayAtStart, pastFillTypes, onFinish }: StreakNewsProps) {
  const t = useText();
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const isBig = isBigScreen(width);
  const isDue = useTimeline(steps);
  const userAccount = useAtomValue(userAccountAtom);
  // The record may change while the news is told.
  const [news] = useState(() => {
    const now = new Date();
    const days = pastFillTypes ?? getStreakRow(userAccount?.streak, WEEK, now).slice(0, -1);
    const change = getStreakTypeFromFillTypes(days, todayAtStart);
    const text = randomLocalesText(
      'screens.postChatStreak.tutorMessages.',
      change,
      NUMBER_OF_MESSAGES,
    );
    return {
      now,
      days,
      change,
      text,
      emoji: getRandomEmoji(),
      counts: getStreakCounts(userAccount),
    };
  });

  const todayAtEnd = getNextStreakFillType(todayAtStart);
  const { withoutToday, withToday } = news.counts;
  const isCounted = isDue('counter') && todayAtEnd === 'streak';
  const room = Math.min(width, COLUMN_WIDTH) - 2 * SPACER_SIZE.xl;
  const roomForConnector = (room - WEEK * dotSize()) / (WEEK - 1);
  return (
    <CelebrationFrame
      buttonText={t('screens.postChatStreak.', 'finish')}
      onPress={onFinish}
      isButtonShown={isDue('tutor')}
    >
      <View style={styles.column}>
        <StreakSmallIndicator count={isCounted ? withToday : withoutToday} />
        <View style={styles.section}>
          <FlameHeader state={news.change} animateHeader={isDue('header')} />
          <StreakHeaderText
            mostRecentStreakType={todayAtEnd}
            counts={news.counts}
            animateHeader={isDue('header')}
          />
        </View>
        <View style={styles.section}>
          <StreakDotRow
            fillTypes={[...news.days, isDue('dot') ? todayAtEnd : todayAtStart]}
            endDate={news.now}
            emptyColor={theme['background-basic-color-0']}
            connectorWidth={Math.min(isBig ? SPACER_SIZE.xxxl : SPACER_SIZE.md, roomForConnector)}
          />
          <TutorTextBubble
            text={`${t('', news.text)} ${news.emoji}`}
            opacity={isDue('tutor') ? 1 : 0}
          />
        </View>
      </View>
    </CelebrationFrame>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    padding: SPACER_SIZE.xl,
  },
  section: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: SPACER_SIZE.md,
  },
});
