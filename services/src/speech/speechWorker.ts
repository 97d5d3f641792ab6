import { Worker } from 'node:worker_threads';

interface JapaneseWord {
  word: string;
  /** In katakana; missing for words that the dictionary doesn't know. */
  reading?: string;
}

interface Tasks {
  /** Finds the words of a Japanese text. */
  read: { input: { text: string }; result: JapaneseWord[] };
  /** Speaks a text in speech markup. */
  say: {
    input: { markup: string; voice: string; rate: number; pitch: number };
    result: { samples: Int16Array; rate: number };
  };
}

interface Asked {
  resolve(result: unknown): void;
  reject(error: Error): void;
}

const asked = new Map<number, Asked>();
let worker: Worker | undefined;
let lastId = 0;

/** Has the speech worker do something. It starts with the first task and ends with the process. */
export function askSpeechWorker<Name extends keyof Tasks>(
  task: Name,
  input: Tasks[Name]['input'],
): Promise<Tasks[Name]['result']> {
  worker ??= startWorker();
  worker.ref();
  lastId += 1;
  worker.postMessage({ id: lastId, task, input });
  return new Promise((resolve, reject) => {
    asked.set(lastId, { resolve: resolve as Asked['resolve'], reject });
  });
}

function startWorker(): Worker {
  const started = new Worker(new URL('speechWorker.mjs', import.meta.url), { execArgv: [] });
  started.unref();
  started.on(
    'message',
    ({ id, result, error }: { id: number; result: unknown; error?: string }) => {
      const task = asked.get(id);
      asked.delete(id);
      if (asked.size === 0) started.unref(); // an idle worker needn't keep the process alive
      if (error === undefined) task?.resolve(result);
      else task?.reject(new Error(error));
    },
  );
  started.on('error', (error) => {
    worker = undefined;
    for (const { reject } of asked.values()) reject(error);
    asked.clear();
  });
  return started;
}
