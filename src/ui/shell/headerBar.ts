import { AuthenticatedStackRoutes, AuthenticatedTabRoutes } from '@/core/navigation/routes';

type NestedState = {
  index?: number;
  routeNames?: readonly string[];
  routes: readonly { name: string }[];
};

type StackState = {
  routeNames: readonly string[];
  routes: readonly { name: string; state?: NestedState; params?: { screen?: string } }[];
};

/** Which tab is open, read from the state of the stack that holds the tabs. */
export function activeTabOf({ routeNames, routes }: StackState): string | undefined {
  const first = routes[0];
  const tabs = first?.state;
  if (!tabs) {
    // New tabs report their state only when it changes. Until then the one asked for is open.
    const holdsTabs = first?.name === AuthenticatedStackRoutes.Tab;
    return holdsTabs ? (first.params?.screen ?? AuthenticatedTabRoutes.Home) : undefined;
  }
  if (isAuthenticatedStack(routeNames) && tabs.index !== undefined && tabs.routeNames) {
    return tabs.routeNames[tabs.index];
  }
  // Just opened from an address, the state holds nothing but the route of that address.
  const isOnlyRoute = first.name === AuthenticatedStackRoutes.Tab && tabs.routes.length === 1;
  return isOnlyRoute ? tabs.routes[0]?.name : undefined;
}

function isAuthenticatedStack(routeNames: readonly string[]) {
  const expected: string[] = Object.values(AuthenticatedStackRoutes);
  return (
    routeNames.length === expected.length && routeNames.every((name) => expected.includes(name))
  );
}

const longestName = 8;

/** The name as far as the bar has room for it: a long one is cut to its first word. */
export function getDisplayName(displayName: string | null | undefined): string {
  if (!displayName) return '';
  if (displayName.length <= longestName) return displayName;
  const firstWord = displayName.split(' ')[0] ?? '';
  return firstWord.length > longestName ? `${firstWord.slice(0, longestName)}...` : firstWord;
}
