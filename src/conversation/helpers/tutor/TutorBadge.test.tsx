import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import {
  type ChatInputHandle,
  chatInputRefAtom,
  disablePartnerSwitchingAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { hideAllToasts, toastsAtom } from '@/ui/dialogs/toast';
import { TutorBadge } from './TutorBadge';

jest.mock('@/accounts/tracking/tracking', () => ({ trackActivity: jest.fn() }));

const store = getDefaultStore();

/** Whom the learner talks to after the press, and the last word of its toast. */
function press(name = 'Tutor') {
  hideAllToasts();
  fireEvent.press(screen.getByRole('button', { name }));
  const language = store.get(toastsAtom)[0]?.text1.match(/English|German/)?.[0] ?? 'silently';
  return `${store.get(talkingToTutorAtom) ? 'tutor' : 'partner'} ${language}`;
}

test('the tutor says hello once, three switches name the language, and listening follows', () => {
  jest.useFakeTimers();
  store.set(userAccountAtom, { mainLanguage: 'deDE', knownLanguage: 'enUS' } as UserAccount);
  const restart = jest.fn();
  const input: Partial<ChatInputHandle> = { switchRecognizerAndRestartRecognition: restart };
  store.set(chatInputRefAtom, { current: input as ChatInputHandle });
  render(<TutorBadge disabled={false} />);

  expect(press()).toBe('partner silently');
  expect([press('Good to know'), press(), press()]).toEqual([
    'tutor English',
    'partner German',
    'tutor English',
  ]);
  screen.unmount();
  render(<TutorBadge disabled={false} />);
  expect([press(), press(), press()]).toEqual([
    'partner German',
    'tutor English',
    'partner silently',
  ]);

  press();
  jest.advanceTimersByTime(200);
  expect(restart).toHaveBeenLastCalledWith(false, false);

  act(() => store.set(disablePartnerSwitchingAtom, true));
  expect(press()).toBe('tutor silently');
});
