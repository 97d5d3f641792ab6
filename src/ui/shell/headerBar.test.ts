import { activeTabOf, getDisplayName } from './headerBar';

const tabNames = ['home', 'progress', 'account'];

test.each([
  {
    when: 'the stack is fully loaded, whatever the order of its routes',
    state: {
      routeNames: ['tab', 'accountSettings'],
      routes: [
        {
          name: 'tab',
          state: { index: 1, routeNames: tabNames, routes: tabNames.map((name) => ({ name })) },
        },
      ],
    },
    tab: 'progress',
  },
  {
    when: 'an address was just opened',
    state: {
      routeNames: ['tab', 'accountSettings'],
      routes: [{ name: 'tab', state: { routes: [{ name: 'account' }] } }],
    },
    tab: 'account',
  },
  {
    when: 'the tabs have not reported yet',
    state: { routeNames: ['tab', 'accountSettings'], routes: [{ name: 'tab' }] },
    tab: 'home',
  },
  {
    when: 'they have not reported yet, but were opened at one of them',
    state: {
      routeNames: ['tab', 'accountSettings'],
      routes: [{ name: 'tab', params: { screen: 'account' } }],
    },
    tab: 'account',
  },
  {
    when: 'the bar is held by another navigator',
    state: {
      routeNames: ['signup'],
      routes: [{ name: 'signup', state: { index: 0, routeNames: tabNames, routes: [] } }],
    },
    tab: undefined,
  },
])('the active tab when $when', ({ state, tab }) => {
  expect(activeTabOf(state)).toBe(tab);
});

test.each([
  [null, ''],
  ['Lea', 'Lea'],
  ['Anna Li.', 'Anna Li.'],
  ['Anna Berg', 'Anna'],
  ['Maximilian', 'Maximili...'],
  ['Alexandra Muster', 'Alexandr...'],
])('%s is shown as "%s"', (name, shown) => {
  expect(getDisplayName(name)).toBe(shown);
});
