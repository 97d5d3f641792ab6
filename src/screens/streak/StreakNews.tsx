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
import { getNextStreakFillType, getStreakBeforeToday, getStreakRow } from '@/learning/streakRules';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { dotSize } from './dots/dotSizes';
import { StreakDotRow } from './dots/StreakDotRow';
import { FlameHeader } from './flames/FlameHeader';
import { getStreakTypeFromFillTypes } from './postChatStreakState';
import { StreakHeaderText } from './StreakHeaderText';
import { StreakSmallIndicator } from './StreakSmallIndicator';
import { WEEK } from './streakDays';
import { TutorTextBubble } from './TutorTextBubble';
import { useStreakStages } from './useStreakStages';

const NUMBER_OF_MESSAGES = 16;
const COLUMN_WIDTH = 700;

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
  const { hasReached, reach } = useStreakStages();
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
      count: getStreakBeforeToday(userAccount),
    };
  });

  const today = hasReached('dot') ? getNextStreakFillType(todayAtStart) : todayAtStart;
  const week = [...news.days, today];
  const animateHeader = hasReached('header');
  const room = Math.min(width, COLUMN_WIDTH) - 2 * SPACER_SIZE.xl;
  const roomForConnector = (room - WEEK * dotSize()) / (WEEK - 1);
  return (
    <CelebrationFrame
      buttonText={t('screens.postChatStreak.', 'finish')}
      onPress={onFinish}
      isButtonShown={hasReached('tutor')}
      onButtonShown={() => reach('counter')}
    >
      <View style={styles.column}>
        <StreakSmallIndicator
          mostRecentStreakType={today}
          count={news.count}
          canShowIncrementedCounter={hasReached('counter')}
        />
        <View style={styles.section}>
          <FlameHeader state={news.change} animateHeader={animateHeader} />
          <StreakHeaderText
            mostRecentStreakType={today}
            count={news.count}
            onAnimationEnd={() => reach('headlineShown')}
            animateHeader={animateHeader}
          />
        </View>
        <View style={styles.section}>
          <StreakDotRow
            fillTypes={week}
            endDate={news.now}
            checkColor={theme['text-alternate-color']}
            connectorWidth={Math.min(isBig ? SPACER_SIZE.xxxl : SPACER_SIZE.md, roomForConnector)}
          />
          <TutorTextBubble
            text={`${t('', news.text)} ${news.emoji}`}
            opacity={hasReached('tutor') ? 1 : 0}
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
