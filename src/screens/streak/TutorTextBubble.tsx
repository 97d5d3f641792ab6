import { useAtomValue, useStore } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useTutorPicture } from '@/conversation/screen/useTutorPicture';
import { userAccountAtom } from '@/core/state/appAtoms';
import { tutorImageUrlAtom } from '@/core/state/chatScreenAtoms';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/display/Avatar';
import { Fading } from '@/ui/display/Fading';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

type TutorTextBubbleProps = {
  text: string;
  /** A new value fades the bubble in or out. */
  opacity: number;
};

/** Something that the learner's tutor says. */
export function TutorTextBubble({ text, opacity }: TutorTextBubbleProps) {
  const t = useText();
  const theme = useTheme();
  const tutorName = useAtomValue(userAccountAtom)?.tutor?.name;
  const picture = useAtomValue(tutorImageUrlAtom);
  useTutorPicture(useStore());

  return (
    <Fading opacity={opacity} duration={STREAK_DOT_ANIMATION_DURATION} style={styles.row}>
      <Avatar
        size="xl"
        isTutor
        tutorImg={picture}
        style={{ backgroundColor: theme['background-basic-color-0'] }}
      />
      <View style={styles.column}>
        <Text size="lg" color={theme['text-color-tutor']}>
          {[tutorName, t('helpers.misc.', 'tutorName')].filter(Boolean).join(' • ')}
        </Text>
        <View style={[styles.bubble, { backgroundColor: theme['color-secondary-default'] }]}>
          <Text size="xl">{text}</Text>
        </View>
      </View>
    </Fading>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACER_SIZE.sm },
  column: { flexShrink: 1, gap: SPACER_SIZE.sm, paddingTop: SPACER_SIZE.md },
  bubble: {
    maxWidth: 400,
    padding: SPACER_SIZE.md,
    borderRadius: CARD_RADIUS.xxl,
    borderTopLeftRadius: 0,
  },
});
