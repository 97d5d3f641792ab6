import { useEffect, useEffectEvent, useState } from 'react';
import { getMessagesQuery } from '@/conversation/data/messageStore';
import { platformOnSnapshotQuery } from '@/core/platform/cloud/database';
import type { ChatSession } from './chatSession';
import { conversationSetup } from './conversationSetup';

/** Opens the conversation as soon as its screen shows; after a failure it can be opened again. */
export function useOpening(session: ChatSession) {
  const [state, setState] = useState<'opening' | 'asking' | 'ready' | 'failed'>('opening');

  function fail(error: unknown) {
    if (session.hasOtherLearner()) return; // the screen is about to close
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
    hasFailed: state === 'failed',
    fail,
    retry: () => setState('opening'),
  };
}
