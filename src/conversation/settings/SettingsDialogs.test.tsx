import { fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import {
  disablePartnerSwitchingAtom,
  guidedModalVisibleAtom,
  talkingToTutorAtom,
} from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { SettingsDialogs } from './SettingsDialogs';

test.each([
  ['Switch now', 'open', { isFree: false, isWithTutor: false }],
  ['Switch now', 'locked', { isFree: false, isWithTutor: true }],
  ['Close', 'open', { isFree: true, isWithTutor: true }],
])('"%s" in the offer of guided mode, with the way to the partner %s', (answer, way, after) => {
  const store = createStore();
  store.set(freeModeAtom, true);
  store.set(talkingToTutorAtom, true);
  store.set(disablePartnerSwitchingAtom, way === 'locked');
  store.set(guidedModalVisibleAtom, true);
  render(
    <Provider store={store}>
      <SettingsDialogs />
    </Provider>,
  );
  fireEvent.press(screen.getByText(answer));
  const isWithTutor = store.get(talkingToTutorAtom);
  expect({ isFree: store.get(freeModeAtom), isWithTutor }).toEqual(after);
  expect(store.get(guidedModalVisibleAtom)).toBe(false);
});
