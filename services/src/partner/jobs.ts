import { setTimeout as delay } from 'node:timers/promises';

/** Waits; never returns when the job was ended meanwhile. */
export type Pause = (milliseconds: number) => Promise<void>;

export type Jobs = ReturnType<typeof openJobs>;

/** Work that takes its time, in steps. */
export function openJobs() {
  const running = new Set<AbortController>();
  return {
    /** Gives the function that ends the job. */
    start(work: (pause: Pause) => Promise<void>): () => void {
      const job = new AbortController();
      const { signal } = job;
      running.add(job);
      work((milliseconds) => delay(milliseconds, undefined, { signal }))
        .catch((error) => {
          if (!signal.aborted) console.error(error);
        })
        .finally(() => running.delete(job));
      return () => job.abort();
    },

    stop(): void {
      for (const job of running) job.abort();
    },
  };
}
