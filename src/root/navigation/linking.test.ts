import { getStateFromPath, type NavigationState } from '@react-navigation/native';
import { linking } from './linking';

jest.mock('expo-linking', () => ({ createURL: () => 'talvora:///' }));

/** The names of the routes from the root to the screen that an address opens. */
function routesOf(path: string) {
  const names: string[] = [];
  let state = getStateFromPath(path, linking.config as never);
  while (state) {
    const route = state.routes.at(-1);
    if (route) names.push(route.name);
    state = route?.state;
  }
  return names;
}

const pathOf = (...routes: object[]) =>
  linking.getPathFromState?.(
    { index: routes.length - 1, routes } as unknown as NavigationState,
    linking.config as never,
  );

test.each([
  ['/', ['authChecked', 'tab', 'home']],
  ['/home?deeplink=true&conversationId=x', ['authChecked', 'tab', 'home']],
  ['/account', ['authChecked', 'tab', 'account']],
  ['/progress', ['authChecked', 'tab', 'progress']],
  ['/signup', ['authChecked', 'signup']],
  ['/tutorial', ['authChecked', 'tutorial']],
  ['/prechat', ['preChat']],
  ['/prepare', ['prepare']],
  ['/chat', ['chat']],
  ['/postchat', ['postChat']],
  ['/streak', ['streak']],
  ['/nowhere', ['NotFound']],
])('%s opens %j', (path, expected) => {
  expect(routesOf(path)).toEqual(expected);
});

test('a screen that is opened by its address has something to go back to', () => {
  const state = getStateFromPath('/prepare', linking.config as never);
  expect(state?.routes.map(({ name }) => name)).toEqual(['authChecked', 'prepare']);
});

test('only a conversation keeps something of its parameters in its address', () => {
  const root = { name: 'authChecked' };
  expect(pathOf(root, { name: 'preChat', params: { chatId: 'x' } })).toBe('/prechat');
  expect(pathOf(root, { name: 'chat' })).toBe('/chat');
  expect(pathOf(root, { name: 'chat', params: { transcriptId: 'x' } })).toBe(
    '/chat?deeplink=true&conversationId=x',
  );
});
