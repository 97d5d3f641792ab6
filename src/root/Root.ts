import '@/core/backend/project';
import { loadedLater } from '@/core/utils/loadedLater';

const hasAllScripts = new Promise((resolve) => {
  if (document.readyState === 'complete') resolve(undefined);
  else addEventListener('DOMContentLoaded', resolve);
});

/**
 * The browser starts in three steps, each of which has its requests on the way while the next one
 * runs: the sign-in, which is all that the first script holds; the database; the interface.
 */
export const Root = loadedLater(async () => {
  await hasAllScripts;
  (await import('./startup/readAhead')).readAhead();
  await new Promise((resolve) => setTimeout(resolve));
  return (await import('./UIWrapper')).UIWrapper;
});
