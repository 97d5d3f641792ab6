/** On phones the words can't be marked. */
export const useCopying = (_text: string) => undefined;
