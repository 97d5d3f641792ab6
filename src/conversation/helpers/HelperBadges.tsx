import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isWeb } from '@/core/platform/device/device';
import type { ChatTask } from '@/core/records/chat';
import { userAccountAtom } from '@/core/state/appAtoms';
import { hideHelpersAtom } from '@/core/state/chatScreenAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Badge } from '@/ui/controls/Badge';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { HELPER_TEXTS, type HelperID, helperIDs } from './helperIDs';
import { countTasks, getBadgeOrder } from './helperRules';
import { TutorBadge } from './tutor/TutorBadge';
import { useBadgeInView } from './useBadgeInView';

const icons = {
  taskList: { name: 'format-list-checks', pack: iconPackEnum.materialCommunity },
  translate: { name: 'translate', pack: iconPackEnum.material },
  hint: { name: 'lightbulb-on-outline', pack: iconPackEnum.materialCommunity },
  feedback: { name: 'feedback', pack: iconPackEnum.material },
  share: { name: 'share', pack: iconPackEnum.material },
};

type HelperBadgesProps = {
  tasks: ChatTask[];
  selected: HelperID | undefined;
  onPress: (helper: HelperID) => void;
};

/** The tutor and the helpers: one line that scrolls, or on big screens a grid. */
export function HelperBadges({ tasks, selected, onPress }: HelperBadgesProps) {
  const t = useText();
  const theme = useTheme();
  const isBig = useIsBigScreen();
  const isHeldBack = useAtomValue(hideHelpersAtom);
  const account = useAtomValue(userAccountAtom);
  const canTranslate = account?.mainLanguage !== account?.knownLanguage;
  const { lineProps, onBadgeLayout } = useBadgeInView(selected);
  const resting = {
    backgroundColor:
      theme[isHeldBack ? 'color-basic-transparent-300' : 'color-primary-transparent-100'],
  };

  const titleOf = (helper: HelperID) =>
    (helper === helperIDs.taskList ? countTasks(tasks) : '') + t(HELPER_TEXTS, `${helper}.title`);
  const badges = (
    <>
      <TutorBadge disabled={isHeldBack} style={isBig && styles.cell} />
      {getBadgeOrder({ hasTasks: tasks.length > 0, canTranslate }).map((helper) => (
        <Badge
          key={helper}
          text={titleOf(helper)}
          iconName={icons[helper]}
          isFilled={helper === selected}
          aria-expanded={helper === selected}
          disabled={isHeldBack}
          onPress={() => onPress(helper)}
          onLayout={(event) => onBadgeLayout(helper, event)}
          style={[styles.badge, isBig && styles.cell, helper !== selected && resting]}
        />
      ))}
    </>
  );

  if (isBig) return <View style={styles.lines}>{badges}</View>;
  return (
    <ScrollView
      {...lineProps}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroller}
      contentContainerStyle={styles.line}
    >
      {badges}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  badge: { paddingLeft: 10, paddingRight: SPACER_SIZE.smd, columnGap: SPACER_SIZE.xs },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACER_SIZE.sm, paddingVertical: 4 },
  // Three in a row where they fit, else two.
  cell: { flexGrow: 1, flexBasis: '30%', minWidth: 140 },
  // A finger that moves up or down drags the sheet; the browser would keep it for itself.
  scroller: { flexGrow: 0, ...(isWeb && { touchAction: 'pan-x' }) },
  line: {
    gap: SPACER_SIZE.xs,
    paddingHorizontal: SPACER_SIZE.smd,
    paddingTop: 4,
    paddingBottom: 10,
  },
});
