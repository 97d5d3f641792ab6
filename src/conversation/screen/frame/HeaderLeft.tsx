import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { isMobile } from '@/core/platform/device/device';
import { userAccountAtom } from '@/core/state/appAtoms';
import {
  conversationPartnerImageUrlAtom,
  talkingToTutorAtom,
  tutorImageUrlAtom,
} from '@/core/state/chatScreenAtoms';
import { capitalizeFirstLetter } from '@/core/utils/text';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/display/Avatar';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

export type HeaderLeftProps = {
  backHandler: () => void;
  /** The partner's name. */
  aiName?: string;
  /** Whom the partner plays. */
  role?: string;
  showRole: boolean;
  /** The role stands in place of the name. */
  showRoleAsName: boolean;
};

const LONG_NAME = 14;

/** The way out, and whom the learner is talking to: the partner, or the tutor. */
export function HeaderLeft(props: HeaderLeftProps) {
  const { backHandler, aiName, role, showRole, showRoleAsName } = props;
  const t = useText();
  const theme = useTheme();
  const isTutor = useAtomValue(talkingToTutorAtom);
  const partnerImage = useAtomValue(conversationPartnerImageUrlAtom);
  const tutorImage = useAtomValue(tutorImageUrlAtom);
  const tutor = useAtomValue(userAccountAtom)?.tutor;

  const tutorWord = t('helpers.', 'misc.tutorName');
  const partnerName = (showRoleAsName && role) || aiName;
  const name = isTutor ? (tutor?.name ?? tutorWord) : capitalizeFirstLetter(partnerName);
  const partnerRole = showRole ? capitalizeFirstLetter(role) : undefined;
  const upperLine = isTutor ? tutor && tutorWord : partnerRole;
  const isLong = isMobile && (partnerName ?? '').length > LONG_NAME;

  return (
    <View style={styles.row}>
      <Icon
        name="arrow-back-outline"
        accessibilityLabel={t('common.', 'back')}
        testID="chatBackButton"
        color={theme['color-primary-default']}
        onPress={() => backHandler()}
      />
      <Avatar isTutor={isTutor} tutorImg={tutorImage} conversationPartnerImg={partnerImage} />
      <View style={styles.lines}>
        {upperLine && (
          <Text size="sm" italics numberOfLines={1} color={theme['text-primary-color']}>
            {upperLine}
          </Text>
        )}
        <Text
          size={isLong ? 'xl' : 'xxl'}
          weight="500"
          numberOfLines={1}
          color={theme['text-primary-color']}
        >
          {name}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    // As high with one line as with two, so that the bar stays when the tutor takes over.
    minHeight: 44,
    gap: SPACER_SIZE.sm,
    ...(isMobile && { maxWidth: '80%' }),
  },
  lines: { flexShrink: 1, ...(isMobile && { maxWidth: '70%' }) },
});
