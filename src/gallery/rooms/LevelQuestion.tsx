import { useAtomValue } from 'jotai';
import { runStep } from '@/conversation/script/mockMessage';
import { askForConversationLevel } from '@/conversation/script/placementLines';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { h } from '@/i18n/text';
import { useText } from '@/i18n/useText';
import { Button } from '@/ui/controls/Button';
import { Specimen, useReports } from '../Specimen';

const questions = [
  ['An estimate', { conversationLevelEstimate: 'A3' }],
  ['An estimate, typed first', { conversationLevelEstimate: 'A3', delay: true }],
  ['No estimate', { noEstimate: true, delay: true }],
] as const;

const nothing = () => {};

/** A chat that stores nothing and only shows its lines. */
const chatOf = (show: (messages: ChatMessage[]) => void) => ({
  onlyUpdateLocalState: true,
  transcriptId: '',
  chatMessages: { value: [], valueRef: { current: [] }, setValue: show },
  messageActionsDict: { current: {} },
  setMessageActionsDict: nothing,
  setTalkingToTutor: nothing,
  setDisablePartnerSwitching: nothing,
  hideHelpers: nothing,
  onUserSettingsDefined: nothing,
});

/** The ways in which the tutor asks for the level at the end of a placement. */
export function LevelQuestion() {
  const t = useText();
  const user = useAtomValue(userAtom);
  const userAccount = useAtomValue(userAccountAtom);
  const { report, reports } = useReports();

  function ask(question: (typeof questions)[number][1]) {
    if (!user || !userAccount) return report('Sign in first.');
    const start = Date.now();
    const chat = chatOf(([line]) => report(`${Date.now() - start} ms: ${line?.content.textKnown}`));
    runStep(askForConversationLevel({ ...chat, user, userAccount, t, h, ...question }));
  }
  return (
    <Specimen name="the question about the level" style={{ width: 320 }}>
      {questions.map(([name, question]) => (
        <Button key={name} size="small" appearance="outline" onPress={() => ask(question)}>
          {name}
        </Button>
      ))}
      {reports}
    </Specimen>
  );
}
