/** For what can be pressed, but is no stop for the keyboard and for screen readers. */
export const pointerOnly = { accessible: false, tabIndex: -1 } as const;
