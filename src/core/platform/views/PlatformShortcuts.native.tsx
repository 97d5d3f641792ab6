import type { PlatformShortcutsProps } from './PlatformShortcuts';

/** Phones have no keyboard to press while nothing is typed. */
export const PlatformShortcuts = (_props: PlatformShortcutsProps) => null;
