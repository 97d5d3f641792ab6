import { createURL } from 'expo-linking';
import { isInBuild } from '@/core/config/nativeServices';
import type { LinkHandlers } from './openedLinks';

/** How an address begins that opens the app. */
export const getLinkPrefixes = () => [createURL('/')];

const listeners = new Set<LinkHandlers>();
let isSubscribed = false;

/** Calls back for every link that opens the app. Returns the function that ends it. */
export function platformBranchSubscribe(handlers: LinkHandlers): () => void {
  if (isInBuild('branch') && !isSubscribed) subscribeForGood();
  listeners.add(handlers);
  return () => void listeners.delete(handlers);
}

/**
 * The library's first subscription begins only when it has looked up the link that started the app.
 * Ended before that, it would stay all the same, and every later link would open twice.
 */
function subscribeForGood() {
  isSubscribed = true;
  const { default: branch } =
    require('react-native-branch') as typeof import('react-native-branch');
  branch.subscribe({
    onOpenStart(event) {
      for (const { onOpenStart } of [...listeners]) onOpenStart?.(event);
    },
    onOpenComplete({ params }) {
      for (const { onOpenComplete } of [...listeners]) onOpenComplete({ params });
    },
  });
}
