import { useStore } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { conversationType } from '@/core/config/constants';
import { findRouteAfterChat } from '@/core/navigation/navigationHelpers';
import type { ChatParams } from '@/core/navigation/routeParams';
import { platformGetDoc } from '@/core/platform/cloud/database';
import { readChat } from '@/core/records/chat';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
import { getChatDocument } from '../data/chatRecords';
import type { ChatProps } from './useLeaving';

/**
 * The parameters of the screen. After a reload there are none yet: the screen then opens anew with
 * the chat that it had, or leaves when that is gone or somebody else's.
 */
export function useReopening({ route, navigation }: ChatProps): ChatParams {
  const store = useStore();
  const given = route.params?.transcript && route.params.transcriptId ? route.params : undefined;
  const saved = useSavedRouteParams<ChatParams>({ name: route.name, params: given }) ?? {};
  const isOpened = given !== undefined;

  const find = useEffectEvent(() =>
    findOwnChat(route.params?.conversationId, saved, store.get(userAtom)?.uid),
  );
  const open = useEffectEvent((params: ChatParams | undefined) => {
    if (params) return navigation.replace(route.name, params);
    findRouteAfterChat({
      user: store.get(userAtom),
      userAccount: store.get(userAccountAtom),
      userLoading: false,
      currentRoute: route,
      argRoute: route,
      argNavigation: navigation,
    });
  });
  useEffect(() => {
    if (isOpened) return;
    let isWanted = true;
    find().then((params) => isWanted && open(params));
    return () => {
      isWanted = false;
    };
  }, [isOpened]);

  return isOpened ? saved : {};
}

/** The address goes first: what is saved may be the chat of another tab. */
async function findOwnChat(
  idInAddress: string | undefined,
  saved: ChatParams,
  uid: string | undefined,
): Promise<ChatParams | undefined> {
  const transcriptId = idInAddress ?? saved.transcriptId;
  if (!transcriptId || !uid) return undefined;
  const known = saved.transcriptId === transcriptId ? saved : undefined;
  const transcript = await readStoredChat(transcriptId).catch((error) => {
    console.warn('The chat could not be read again:', error);
    return known?.transcript;
  });
  if (!transcript?.userIds?.includes(uid)) return undefined;

  const isPlacement = transcript.conversationType === conversationType.PLACEMENT;
  const isTrial = known ? known.isTrial : isPlacement && !transcript.completed;
  // A placement starts anew, which nobody wants who has come to its end.
  if (isTrial && transcript.completed) return undefined;
  return { ...known, transcriptId, transcript, isTrial, isReopened: true };
}

const readStoredChat = async (id: string) => readChat(await platformGetDoc(getChatDocument(id)));
