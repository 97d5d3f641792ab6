import type { AuthUser, UserAccount } from '@/core/records/account';
import type { ChatMessageAction } from '@/core/records/message';
import type { h, TextLookup } from '@/i18n/text';
import type { ChatMessageList } from '../data/messageStore';

/** The live answer elements of scripted messages, by message id. */
export type MessageActionsDict = Record<string, { actions: ChatMessageAction[] }>;

/**
 * What the chat screen lends to the scripts. Lines are posted after a typing delay, so the setters
 * have to stay harmless when the screen has closed by then.
 */
export type ScriptContext = {
  user: AuthUser;
  userAccount: UserAccount;
  transcriptId: string;
  chatMessages: ChatMessageList;
  messageActionsDict: { readonly current: MessageActionsDict };
  setMessageActionsDict: (dictionary: MessageActionsDict) => void;
  /** Whether the input goes to the tutor. */
  setTalkingToTutor: (isTalkingToTutor: boolean) => void;
  /** Keeps the learner from switching between partner and tutor. */
  setDisablePartnerSwitching: (isDisabled: boolean) => void;
  hideHelpers: (areHidden: boolean) => void;
  t: TextLookup;
  h: typeof h;
};
