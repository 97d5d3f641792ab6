import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { db } from '@/core/backend/backend';
import { conversationType, LONGER_THAN_EXPECTED_TIMEOUT } from '@/core/config/constants';
import type { PreChatParams } from '@/core/navigation/routeParams';
import {
  platformCollection,
  platformGetDoc,
  platformOnSnapshotDocument,
  platformOnSnapshotQuery,
  platformQuery,
} from '@/core/platform/cloud/database';
import type { AccentCode, AuthUser } from '@/core/records/account';
import { type Chat, readChat } from '@/core/records/chat';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { copyChat } from '../data/chatCreation';
import { getChatDocument, getChatsCollectionName } from '../data/chatRecords';

/** Milliseconds between two looks at a chat whose tasks or picture don't come. */
const LOOK_AGAIN_MS = 6000;

type FoundChat = { chatId?: string; chat?: Chat };

type Visit = {
  isOpen: boolean;
  /** The placement chat is there. The screen is to go on with it, also after a reload. */
  onPlacementFound: (chatId: string) => void;
};

/** Whether the backend has finished the chat. */
const isPrepared = (chat: Chat | undefined) => Boolean(chat?.img && chat.tasks?.length);

/**
 * The chat that the screen was opened for, once it can start: the given one, the learner's copy of
 * a shared one, or the placement chat that the backend is making. Listens while `isOpen`.
 */
export function usePreparedChat(params: PreChatParams, { isOpen, onPlacementFound }: Visit) {
  const { isShared = false } = params;
  const user = useAtomValue(userAtom);
  const uid = user?.uid;
  const learnLanguage = useAtomValue(userAccountAtom)?.mainLanguage;
  const [{ chatId, chat }, setFound] = useState<FoundChat>(
    isShared ? {} : { chatId: params.chatId, chat: params.chat },
  );
  const [hasWaited, setHasWaited] = useState(false);
  const [problem, setProblem] = useState<'slowMessage' | 'errorMessage'>();

  const isListening = isOpen && !isShared && uid !== undefined && !isPrepared(chat);

  const copy = useEffectEvent((sharedId: string) => setupSharedConversation(sharedId, user));
  useEffect(() => {
    if (!isShared || !params.chatId) return;
    let isWanted = true;
    copy(params.chatId).then(
      (found) => isWanted && setFound(found),
      (error) => {
        console.error('Error copying chat: ', error);
        if (isWanted) setProblem('errorMessage');
      },
    );
    return () => {
      isWanted = false;
    };
  }, [isShared, params.chatId]);

  const goOnWith = useEffectEvent(onPlacementFound);
  useEffect(() => {
    if (!isListening) return;
    if (chatId) return followChat(chatId, (current) => setFound({ chatId, chat: current }));
    if (learnLanguage) return findPlacementChat({ uid, learnLanguage }, (found) => goOnWith(found));
  }, [isListening, chatId, uid, learnLanguage]);

  const lookAgain = useEffectEvent(() => setHasWaited(chat !== undefined));
  useEffect(() => {
    if (!isListening || hasWaited) return;
    const timer = setInterval(lookAgain, LOOK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isListening, hasWaited]);

  const isMissing = chat === undefined;
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(
      () => setProblem((known) => known ?? 'slowMessage'),
      LONGER_THAN_EXPECTED_TIMEOUT,
    );
    return () => clearTimeout(timer);
  }, [isMissing]);

  return {
    chatId,
    chat,
    isReady: !isMissing && (isShared || hasWaited || isPrepared(chat)),
    /** Why there is still no chat: the key of a text below "components.ChatCard.". */
    problem: isMissing ? problem : undefined,
  };
}

async function setupSharedConversation(
  sharedId: string,
  user: AuthUser | null,
): Promise<FoundChat> {
  const { chatId } = await copyChat(sharedId, user);
  if (!chatId) throw new Error('The backend has made no copy.');
  const chat = readChat(await platformGetDoc(getChatDocument(chatId)));
  if (!chat) throw new Error(`The copy "${chatId}" does not exist.`);
  return { chatId, chat };
}

const followChat = (chatId: string, onChange: (chat: Chat) => void) =>
  platformOnSnapshotDocument(getChatDocument(chatId), {
    next: (snapshot) => {
      const chat = readChat(snapshot);
      if (chat) onChange(chat);
    },
  });

/**
 * The backend makes the placement chat while the learner is already here. One that they have left
 * unfinished serves as well: it starts from nothing.
 */
function findPlacementChat(
  learner: { uid: string; learnLanguage: AccentCode },
  onFound: (chatId: string) => void,
) {
  const query = platformQuery({
    colRef: platformCollection(db, getChatsCollectionName()),
    whereConstraints: [
      ['learnLanguage', '==', learner.learnLanguage],
      ['conversationType', '==', conversationType.PLACEMENT],
      ['userIds', 'array-contains', learner.uid],
      ['completed', '==', false],
    ],
    orderByConstraints: [['created', 'desc']],
  });
  return platformOnSnapshotQuery(query, {
    next: ({ docs: [newest] }) => {
      if (newest) onFound(newest.id);
    },
  });
}
