import type { Trouble } from '../backend/answer.ts';
import type { Jobs, Pause } from './jobs.ts';

/** A reply on its way: the id of the message that it answers, and its end. */
type Reply = { to: string | undefined; end(): void };

/** The replies on their way, one at most in each chat. */
export function openReplies(jobs: Jobs, troubles: ReadonlyMap<string, Trouble>) {
  const replies = new Map<string, Reply>();

  function end(chat: string): void {
    replies.get(chat)?.end();
    replies.delete(chat);
  }

  async function speak(pause: Pause, say: (pause: Pause) => Promise<void>): Promise<void> {
    const { delayMs = 0, status } = troubles.get('partner') ?? {};
    await pause(delayMs);
    if (!status) await say(pause);
  }

  return {
    end,

    /** Starts a reply in place of the one that is on its way. */
    start(chat: string, to: string | undefined, say: (pause: Pause) => Promise<void>): void {
      end(chat);
      const reply: Reply = {
        to,
        end: jobs.start((pause) =>
          speak(pause, say).finally(() => {
            if (replies.get(chat) === reply) replies.delete(chat);
          }),
        ),
      };
      replies.set(chat, reply);
    },

    /** Whether this message is being answered; undefined stands for the opening of a conversation. */
    answers(chat: string, message: string | undefined): boolean {
      const reply = replies.get(chat);
      return reply !== undefined && reply.to === message;
    },
  };
}
