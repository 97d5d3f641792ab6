import type { Access } from '../rules/access.ts';
import { check } from '../wire/check.ts';
import { toWireError } from '../wire/http.ts';
import type { Channel, Receiver } from '../wire/webchannel.ts';
import type { Documents } from './documents.ts';
import { CommitRequest } from './schemas.ts';
import { formatTime } from './values.ts';

/** Applies what a client asks for, as far as its rights allow; nothing otherwise. */
export function commitForApp(request: unknown, documents: Documents, access: Access): object {
  const { writes } = check(CommitRequest, request);
  for (const { verify } of writes) if (verify) access.get(verify, documents.get(verify));
  const { time, results } = documents.commit(writes, { by: 'app', check: access.change });
  return { writeResults: results, commitTime: formatTime(time) };
}

/** The Write stream of one client: a handshake, then one commit per message, answered in order. */
export function openWriteStream(channel: Channel, documents: Documents, access: Access): Receiver {
  let greeted = false;
  let failed = false;
  return {
    onMessage(message) {
      // After a refusal the client drops the refused batch and sends the later ones again on a new stream.
      if (failed) return;
      const streamToken = Buffer.from(String(documents.now())).toString('base64');
      if (!greeted) {
        greeted = true;
        channel.send({ streamId: '1', streamToken });
        return;
      }
      try {
        channel.send({ streamToken, ...commitForApp(message, documents, access) });
      } catch (error) {
        failed = true;
        channel.send({ error: toWireError(error) });
      }
    },
    onClose() {},
  };
}
