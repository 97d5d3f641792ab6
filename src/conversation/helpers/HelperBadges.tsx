import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isWeb } from '../../core/platform/device';
import { userAccountAtom } from '../../core/state/appAtoms';
import { hideHelpersAtom } from '../../core/state/chatScreenAtoms';
import { useIsBigScreen } from '../../core/storage/screenSize';
import { useText } from '../../i18n/useText';
import { Badge } from '../../ui/controls/Badge';
import { iconPackEnum } from '../../ui/theme/iconPacks';
import { SPACER_SIZE } from '../../ui/theme/sizes';
import type { ChatTask } from '../types';
import { HELPER_TEXTS, type HelperID, helperIDs } from './helperIDs';
import { countTasks, getBadgeOrder } from './helperRules';
import { TutorBadge } from './tutor/TutorBadge';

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

/** The tutor and the helpers: one line that scrolls, or on big screens as many as they need. */
export function HelperBadges({ tasks, selected, onPress }: HelperBadgesProps) {
  const t = useText();
  const isBig = useIsBigScreen();
  const isHeldBack = useAtomValue(hideHelpersAtom);
  const account = useAtomValue(userAccountAtom);
  const canTranslate = account?.mainLanguage !== account?.knownLanguage;

  const titleOf = (helper: HelperID) =>
    (helper === helperIDs.taskList ? countTasks(tasks) : '') + t(HELPER_TEXTS, `${helper}.title`);
  const badges = (
    <>
      <TutorBadge disabled={isHeldBack} />
      {getBadgeOrder({ hasTasks: tasks.length > 0, canTranslate }).map((helper) => (
        <Badge
          key={helper}
          text={titleOf(helper)}
          iconName={icons[helper]}
          isFilled={helper === selected}
          aria-expanded={helper === selected}
          disabled={isHeldBack}
          onPress={() => onPress(helper)}
        />
      ))}
    </>
  );

  if (isBig) return <View style={styles.lines}>{badges}</View>;
  return (
    <ScrollView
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
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACER_SIZE.sm, paddingVertical: 4 },
  // A finger that moves up or down drags the sheet; the browser would keep it for itself.
  scroller: { flexGrow: 0, ...(isWeb && { touchAction: 'pan-x' }) },
  line: { gap: SPACER_SIZE.sm, paddingHorizontal: SPACER_SIZE.smd, paddingVertical: 4 },
});
