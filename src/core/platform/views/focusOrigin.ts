/*
 * The browser's own ":focus-visible" can't tell how an element got the focus: it turns true with the
 * first key that is pressed afterwards.
 */

let wasKeyLast = false;
let isByKeyboard = false;

document.addEventListener('keydown', noteKey, true);
document.addEventListener('pointerdown', notePointer, true);
document.addEventListener('focusin', noteFocus, true);

function noteKey() {
  wasKeyLast = true;
}

function notePointer() {
  wasKeyLast = false;
  isByKeyboard = false;
}

function noteFocus() {
  isByKeyboard = wasKeyLast;
}

/** Whether the keyboard put the focus where it is. */
export const isFocusByKeyboard = () => isByKeyboard;
