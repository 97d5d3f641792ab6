type KeyPress = Pick<
  KeyboardEvent,
  'key' | 'code' | 'shiftKey' | 'ctrlKey' | 'altKey' | 'metaKey' | 'repeat' | 'isComposing'
> & { target: unknown };

type Target = { tagName?: string; isContentEditable?: boolean; role?: string | null };

const TYPED_INTO = ['INPUT', 'TEXTAREA', 'SELECT'];

/** Space and Enter press these. */
const PRESSED_BY_KEY = ['BUTTON', 'A', 'SUMMARY'];
const PRESSED_ROLES = ['button', 'link', 'checkbox', 'switch', 'tab', 'radio', 'menuitem'];

function namesKey(name: string, { key, code }: KeyPress): boolean {
  if (name === 'space') return key === ' ';
  // With Shift a digit's key gives a sign, so its place on the keyboard counts.
  return key.toLowerCase() === name.toLowerCase() || code === `Digit${name}`;
}

/**
 * Whether a key press is meant for the shortcut, such as "space" or "shift+t". Whoever types or
 * presses a button with the keyboard means that; a button that was only clicked keeps no key.
 */
export function isShortcut(shortcut: string, press: KeyPress, isFocusMeant: boolean): boolean {
  const withShift = shortcut.startsWith('shift+');
  const name = withShift ? shortcut.slice('shift+'.length) : shortcut;
  if (!namesKey(name, press) || press.shiftKey !== withShift) return false;
  if (press.ctrlKey || press.altKey || press.metaKey) return false;
  if (press.repeat || press.isComposing) return false;
  // It types nothing and presses nothing.
  if (name === 'escape') return true;

  const { tagName = '', isContentEditable, role } = (press.target ?? {}) as Target;
  if (TYPED_INTO.includes(tagName) || isContentEditable) return false;
  const pressesTarget = isFocusMeant && (name === 'space' || name === 'enter');
  return (
    !pressesTarget || !(PRESSED_BY_KEY.includes(tagName) || PRESSED_ROLES.includes(role ?? ''))
  );
}
