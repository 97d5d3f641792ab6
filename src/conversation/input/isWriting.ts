type KeyPress = Pick<KeyboardEvent, 'key' | 'ctrlKey' | 'altKey' | 'metaKey'>;

/**
 * Whether a key press writes something, on whatever keyboard. A dead key and an input method begin a
 * letter; on a Mac, Alt writes signs such as "¿", elsewhere it opens menus.
 */
export function isWriting({ key, ctrlKey, altKey, metaKey }: KeyPress): boolean {
  if (ctrlKey || metaKey || (altKey && /^\w$/.test(key))) return false;
  return /^(.|\W+|Dead|Process)$/u.test(key);
}
