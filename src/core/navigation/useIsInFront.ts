import { useIsMounted } from '../storage/hooks';

/** Gives the question whether the learner still looks at this screen. Whoever has waited asks it before leading on. */
export function useIsInFront(navigation: { isFocused: () => boolean }): () => boolean {
  // Another chat may have taken the place of this one on the same screen.
  const isMounted = useIsMounted();
  return () => isMounted.current && navigation.isFocused();
}
