import Storage from 'expo-sqlite/kv-store';

export const textStore = {
  get: (key: string): string | null => Storage.getItemSync(key),
  set: (key: string, text: string) => Storage.setItemSync(key, text),
  remove: (key: string) => {
    Storage.removeItemSync(key);
  },
  keys: (): string[] => Storage.getAllKeysSync(),
};
