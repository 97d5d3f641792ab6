import { Platform } from 'react-native';

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * The keys that browsers give to switches and groups of choices, but react-native-web doesn't: the
 * space bar presses, the arrow keys walk through a group. Spread it over the switch or the group.
 */
export const controlKeys = Platform.OS === 'web' ? { onKeyDown: handleKey } : {};

function handleKey(event: React.KeyboardEvent<HTMLElement>) {
  const target = event.target as HTMLElement;
  if (!target.matches('[role=switch], [role=radio], [role=tab]')) return;

  const step = steps[event.key];
  if (!step && event.key !== ' ') return;

  event.preventDefault();
  if (!step) {
    target.click();
    return;
  }
  const group = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')];
  group.at((group.indexOf(target) + step) % group.length)?.focus();
}
