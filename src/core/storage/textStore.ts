/** What the browser keeps in place of its own storage when the learner has switched that off. */
const memory = new Map<string, string>();

function storage(): Storage | undefined {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
}

/** Texts on this device, read and written at once. The persisted atoms keep theirs among them. */
export const textStore = {
  get: (key: string): string | null => {
    const stored = storage();
    return stored ? stored.getItem(key) : (memory.get(key) ?? null);
  },
  set: (key: string, text: string) => {
    const stored = storage();
    if (stored) stored.setItem(key, text);
    else memory.set(key, text);
  },
  remove: (key: string) => {
    storage()?.removeItem(key);
    memory.delete(key);
  },
  keys: (): string[] => [...Object.keys(storage() ?? {}), ...memory.keys()],
};
