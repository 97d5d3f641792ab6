import { useEffect, useEffectEvent, useState } from 'react';
import { getChatDocument } from '@/conversation/data/chatRecords';
import { getMessagesQuery } from '@/conversation/data/messageStore';
import { platformGetDoc, platformOnSnapshotQuery } from '@/core/platform/cloud/database';
import type { ChatSession } from './chatSession';
import { conversationSetup } from './conversationSetup';

/** Opens the conversation as soon as its screen shows; after a failure it can be opened again. */
export function useOpening(session: ChatSession) {
  const [state, setState] = useState<'opening' | 'asking' | 'ready' | 'failed' | 'gone'>('opening');

  /** Another device has deleted the chat, or the backend, to make room. Then nobody answers here any more. */
  async function checkChat() {
    const isGone = await platformGetDoc(getChatDocument(session.transcriptId)).then(
      ({ exists, fromCache }) => !exists && !fromCache,
      () => false,
    );
    if (isGone) setState('gone');
    return isGone;
  }
  async function fail(error: unknown) {
    if (session.hasOtherLearner()) return; // the screen is about to close
    if (await checkChat()) return;
    console.error('The conversation is out of reach:', error);
    setState('failed');
  }
  const open = useEffectEvent(() => {
    conversationSetup(session, () => setState('ready')).then(
      () => setState((now) => (now === 'opening' ? 'asking' : now)),
      fail,
    );
  });
  useEffect(() => {
    if (state === 'opening') open();
  }, [state]);
  // While the learner is asked whether to go on, the messages come: then they needn't be waited for.
  useEffect(() => {
    if (state !== 'asking') return;
    return platformOnSnapshotQuery(getMessagesQuery(session.transcriptId), { next() {} });
  }, [state, session]);

  return {
    isReady: state === 'ready',
    hasFailed: state === 'failed' || state === 'gone',
    isGone: state === 'gone',
    checkChat,
    fail,
    retry: () => setState('opening'),
  };
}
