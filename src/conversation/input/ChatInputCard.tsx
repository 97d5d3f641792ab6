import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import type { AccentCode } from '../../accounts/types';
import { conversationCompletionAtom } from '../../core/state/chatScreenAtoms';
import { HorizontalProgressBar } from '../../ui/display/HorizontalProgressBar';
import { useTheme } from '../../ui/theme/ThemeContext';
import type { Chat, ChatDescription, ChatMessage, ChatTask } from '../types';

export type ChatInputCardProps = {
  /** The conversation is being reviewed. */
  showLevelProgress: boolean;
  /** The footer of the messages offers to leave. */
  hasFinishFooterAction: boolean;
  /** Whether the hint shows that the app listens; absent once the learner has seen it. */
  chatInputToolTipVisible?: { value: boolean; setValue: (isVisible: boolean) => void };
  /** What the learner is to say next in guided mode. */
  nextPredefinedUserMessage?: ChatMessage;
  transcriptId: string;
  tasks?: ChatTask[];
  conversationName?: string;
  learnLanguage: AccentCode;
  knownLanguage: AccentCode;
  gender?: Chat['aiGender'];
  conversationDescription?: ChatDescription;
  conversationDescriptionEN?: ChatDescription;
};

/** The card below the messages: how far the conversation has come, and where the learner answers. */
export function ChatInputCard({ showLevelProgress }: ChatInputCardProps) {
  const theme = useTheme();
  const completion = useAtomValue(conversationCompletionAtom);
  return (
    <View style={{ backgroundColor: theme['background-basic-color-2'] }}>
      {!showLevelProgress && <HorizontalProgressBar progress={completion} />}
    </View>
  );
}
