import { Platform } from 'react-native';

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * For the view around a group of choices: in the browser the arrow keys walk through them and the
 * space bar picks one, which a Pressable does by itself only as a button.
 */
export const choiceKeys = Platform.OS === 'web' ? { onKeyDown: handleKey } : {};

function handleKey(event: React.KeyboardEvent<HTMLElement>) {
  const choices = [
    ...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio], [role=tab]'),
  ];
  const current = choices.indexOf(event.target as HTMLElement);
  const step = steps[event.key];
  if (current === -1 || (!step && event.key !== ' ')) return;

  event.preventDefault();
  if (step) choices.at((current + step) % choices.length)?.focus();
  else choices[current]?.click();
}
