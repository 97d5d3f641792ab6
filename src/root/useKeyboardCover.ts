/** A browser makes room for the keyboard by itself. */
export const useKeyboardCover = (): number => 0;
