import { type KeyDownEvent, Platform } from 'react-native';

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * The keys that browsers give to switches, boxes and groups of choices, but react-native-web doesn't: the
 * space bar presses, the arrow keys walk through a group. Spread it over the switch or the group.
 */
export const controlKeys = Platform.OS === 'web' ? { onKeyDown: handleKey } : {};

function handleKey(event: KeyDownEvent) {
  // In browsers these are elements of the page.
  const target = event.target as unknown as HTMLElement;
  const holder = event.currentTarget as unknown as HTMLElement;
  if (!target.matches('[role=switch], [role=checkbox], [role=radio], [role=tab]')) return;

  const { key } = event.nativeEvent;
  // Where there is nothing to walk through, the arrows scroll the page.
  const step = target.matches('[role=radio], [role=tab]') ? steps[key] : undefined;
  if (!step && key !== ' ') return;

  event.preventDefault();
  if (!step) {
    target.click();
    return;
  }
  const group = [...holder.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')];
  group.at((group.indexOf(target) + step) % group.length)?.focus();
}
