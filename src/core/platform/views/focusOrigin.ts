/*
 * The browser's own ":focus-visible" can't tell how an element got the focus: it turns true with the
 * first key that is pressed afterwards.
 */

/** The key that was pressed last; empty after a click. */
let lastKey = '';
/** The one that put the focus where it is. */
let originKey = '';

document.addEventListener('keydown', noteKey, true);
document.addEventListener('pointerdown', notePointer, true);
document.addEventListener('focusin', noteFocus, true);

function noteKey({ key }: KeyboardEvent) {
  lastKey = key;
}

function notePointer() {
  lastKey = '';
  originKey = '';
}

function noteFocus() {
  originKey = lastKey;
}

/** Whether the keyboard put the focus where it is. */
export const isFocusByKeyboard = () => originKey !== '' && document.activeElement !== document.body;

/** Whether the learner has gone to where the focus is, and no dialog has put it there. */
export const isFocusByTab = () => isFocusByKeyboard() && originKey === 'Tab';
