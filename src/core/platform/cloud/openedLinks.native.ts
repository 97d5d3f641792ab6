import { isInBuild } from '@/core/config/nativeServices';
import type { LinkHandlers } from './openedLinks';

/** Calls back for every link that opens the app. Returns the function that ends it. */
export function platformBranchSubscribe({ onOpenStart, onOpenComplete }: LinkHandlers): () => void {
  if (!isInBuild('branch')) return () => {};
  const { default: branch } =
    require('react-native-branch') as typeof import('react-native-branch');
  return branch.subscribe({
    onOpenStart,
    onOpenComplete: ({ params }) => onOpenComplete({ params }),
  });
}
