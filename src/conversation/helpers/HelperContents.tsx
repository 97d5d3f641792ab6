import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet } from 'react-native';
import type { AccentCode } from '@/core/records/account';
import type { Chat, ChatDescription, ChatTask } from '@/core/records/chat';
import { guidedModalVisibleAtom, hideHelpersAtom } from '@/core/state/chatScreenAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Button } from '@/ui/controls/Button';
import { FormScrollView } from '@/ui/keyboard/FormScrollView';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { FeedbackModal } from '../feedback/FeedbackModal';
import { ShareScene } from '../sharing/ShareScene';
import { HELPER_TEXTS, type HelperID, helperIDs } from './helperIDs';
import { Hint } from './hints/Hint';
import { useOverflowReport } from './sheet/useOverflowReport';
import { TaskList } from './TaskList';
import { Translate } from './translator/Translate';

/** What the helpers know of the open chat. */
export type HelpedChat = {
  transcriptId: string;
  tasks?: ChatTask[];
  conversationName?: string;
  learnLanguage: AccentCode;
  knownLanguage: AccentCode;
  /** The partner's. */
  gender?: Chat['aiGender'];
  /** In English where the chat has that. */
  conversationDescription?: ChatDescription;
};

/** One helper. What doesn't fit is reached by scrolling. */
export function HelperContents({ helper, chat }: { helper: HelperID; chat: HelpedChat }) {
  const isHeldBack = useAtomValue(hideHelpersAtom);
  const overflowReport = useOverflowReport();
  const paddingTop = useIsBigScreen() ? SPACER_SIZE.smd : SPACER_SIZE.xs;
  return (
    <FormScrollView {...overflowReport} contentContainerStyle={[styles.contents, { paddingTop }]}>
      {(helper === helperIDs.translate || helper === helperIDs.hint) && <MoreHelp />}
      {helper === helperIDs.taskList && <TaskList tasks={chat.tasks} disabled={isHeldBack} />}
      {helper === helperIDs.translate && <Translate />}
      {helper === helperIDs.hint && <Hint {...chat} />}
      {helper === helperIDs.feedback && (
        <FeedbackModal visible nonModal showThanks onClose={() => {}} />
      )}
      {helper === helperIDs.share && <ShareScene {...chat} />}
    </FormScrollView>
  );
}

/** Leads to guided mode. */
function MoreHelp() {
  const t = useText();
  const showGuidedModal = useSetAtom(guidedModalVisibleAtom);
  return (
    <Button
      appearance="ghost"
      size="tiny"
      onPress={() => showGuidedModal(true)}
      style={styles.moreHelp}
    >
      {t(HELPER_TEXTS, 'moreHelp')}
    </Button>
  );
}

const styles = StyleSheet.create({
  contents: { paddingHorizontal: SPACER_SIZE.md, paddingBottom: SPACER_SIZE.smd },
  moreHelp: { alignSelf: 'flex-end', marginTop: -SPACER_SIZE.xs, marginBottom: 2 },
});
