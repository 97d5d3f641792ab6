import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { userAccountAtom } from '@/core/state/appAtoms';
import { ChatMessageActionGeneralSelect } from './ChatMessageActionGeneralSelect';

test('a list without texts of its own asks for the level in the learnt language', () => {
  getDefaultStore().set(userAccountAtom, {
    userId: 'ann',
    knownLanguage: 'enUS',
    mainLanguage: 'frFR',
  });
  const action = jest.fn();
  render(
    <ChatMessageActionGeneralSelect
      element={{ element: 'generalSelect', contentDefinition: 'conversationLevel', action }}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Select your "French" level' }));
  fireEvent.press(screen.getByText(/^Competent/));
  expect(action).toHaveBeenCalledWith('B1');
});
