import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { Dimensions } from 'react-native';
import { shownTutorialAtom } from '@/core/state/appAtoms';
import { AnonymousStackNavigator } from './AnonymousStackNavigator';

jest.mock('./ScreenFrame', () => ({ ScreenFrame: ({ children }: never) => children }));
jest.mock('./screens', () => {
  const { Text } = require('react-native');
  const Name = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;
  return { screens: { signup: Name, tutorial: Name } };
});

test.each([
  ['a first start on a phone', 390, false, 'tutorial'],
  ['a later start', 390, true, 'signup'],
  ['a first start on a tablet', 1024, false, 'signup'],
])('%s', async (_start, width, wasShown, first) => {
  Dimensions.set({ window: { width, height: 844, scale: 1, fontScale: 1 } });
  const store = createStore();
  store.set(shownTutorialAtom, wasShown);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <AnonymousStackNavigator />
      </NavigationContainer>
    </Provider>,
  );
  expect(await screen.findByText(first)).toBeVisible();
});
