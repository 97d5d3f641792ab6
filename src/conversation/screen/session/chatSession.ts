import type { createStore, WritableAtom } from 'jotai';
import { clearChatHelperStates } from '@/conversation/data/chatHelperStates';
import type { ScriptContext } from '@/conversation/script/scriptContext';
import { authFB } from '@/core/backend/backend';
import { getScoreMessageCount, userAccountIsCompleted } from '@/core/chat/chatHelpers';
import { type PlacementConversationType, placementConversationType } from '@/core/config/constants';
import type { UserAccount } from '@/core/records/account';
import type { Chat } from '@/core/records/chat';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import {
  chatMessagesAtom,
  disablePartnerSwitchingAtom,
  hideHelpersAtom,
  messageActionsDictAtom,
  numMessagesRequiredAtom,
  placementConvoVersionAtom,
  resetAtom,
  talkingToTutorAtom,
  transcriptIdAtom,
} from '@/core/state/chatScreenAtoms';
import { getTimeInSeconds } from '@/core/utils/timing';
import { h, t } from '@/i18n/text';
import { readVisit } from './visit';

export type OpenedChat = {
  transcriptId: string;
  chat: Chat;
  isTrial: boolean;
  isReopened?: boolean;
};

export type ChatSession = ReturnType<typeof createChatSession>;

type Store = ReturnType<typeof createStore>;

/**
 * One visit to one chat, with the state that the parts of its screen share. Scripts and answers may
 * come when the screen has closed: they find the messages as they were, and the next chat doesn't
 * notice them.
 */
export function createChatSession(
  store: Store,
  opened: OpenedChat,
  favouriteWords: { readonly current: string[] },
) {
  let messagesAtClosing: ChatMessage[] | undefined;

  function set<Value>(atom: WritableAtom<unknown, [Value], unknown>, value: Value) {
    if (!messagesAtClosing) store.set(atom, value);
  }
  const setter =
    <Value>(atom: WritableAtom<unknown, [Value], unknown>) =>
    (value: Value) =>
      set(atom, value);

  const messagesRef = {
    get current() {
      return messagesAtClosing ?? store.get(chatMessagesAtom);
    },
  };
  const chatMessages = {
    get value() {
      return messagesRef.current;
    },
    setValue(messages: ChatMessage[]) {
      if (messagesAtClosing) messagesAtClosing = messages;
      else store.set(chatMessagesAtom, messages);
    },
    valueRef: messagesRef,
  };
  const uid = store.get(userAtom)?.uid;
  const account = store.get(userAccountAtom);
  const placement = getPlacementType(opened.isTrial, account);

  return {
    ...opened,
    /** Why this is a placement chat, if it is one. */
    placement,
    isPlacement: placement !== placementConversationType.NOPLACEMENT,
    /** The placement also asks for the language, the name and the like, however old the account is. */
    isNewLearner:
      placement === placementConversationType.SIGNUP || !userAccountIsCompleted(account),
    /** What goes on after a reload. A placement starts anew. */
    resumed: opened.isReopened && !opened.isTrial ? readVisit(opened.transcriptId) : undefined,
    /** The learner at the opening. */
    uid,
    /** By the time the learner leaves, the backend has counted this conversation as well. */
    streakAtOpening: account?.streak,
    /** Signing up has ended in an account that existed before. The chat isn't theirs. */
    hasOtherLearner: () => authFB.currentUser?.uid !== uid,
    chatMessages,
    hasMessage: (id: string) => messagesRef.current.some((message) => message.id === id),
    /** Whether the chat was found without an answer of the learner. */
    isUnused: { current: false },
    /** The words that the learner has starred. */
    favouriteWords,
    get: store.get,
    set,
    /** False once the learner has left. */
    isOpen: () => messagesAtClosing === undefined,

    open() {
      messagesAtClosing = undefined;
      clearChatHelperStates();
      set(transcriptIdAtom, opened.transcriptId);
      set(placementConvoVersionAtom, placement);
      set(numMessagesRequiredAtom, getScoreMessageCount(store.get(userAccountAtom), placement));
    },

    close() {
      messagesAtClosing = store.get(chatMessagesAtom);
      clearChatHelperStates();
      store.set(resetAtom);
    },

    /** What the scripts get, with the learner as they are now. */
    getContext(): ScriptContext {
      const user = store.get(userAtom);
      const userAccount = store.get(userAccountAtom);
      if (!user || !userAccount || user.uid !== uid) {
        throw new Error('Nobody is there to talk to.');
      }
      return {
        user,
        userAccount,
        transcriptId: opened.transcriptId,
        chatMessages,
        messageActionsDict: {
          get current() {
            return store.get(messageActionsDictAtom);
          },
        },
        setMessageActionsDict: setter(messageActionsDictAtom),
        setTalkingToTutor: setter(talkingToTutorAtom),
        setDisablePartnerSwitching: setter(disablePartnerSwitchingAtom),
        hideHelpers: setter(hideHelpersAtom),
        t,
        h,
      };
    },
  };
}

const DAY = 24 * 60 * 60;

function getPlacementType(
  isTrial: boolean,
  account: UserAccount | null,
): PlacementConversationType {
  if (!isTrial) return placementConversationType.NOPLACEMENT;
  if (account?.tutor) return placementConversationType.NEWLANG;
  const created = account?.created?.seconds ?? Number.POSITIVE_INFINITY;
  const isOld = created < getTimeInSeconds() - DAY;
  return isOld ? placementConversationType.LEGACY : placementConversationType.SIGNUP;
}
