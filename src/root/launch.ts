import { readAhead } from './startup/readAhead';

/**
 * The sign-in is on its way before the interface's code runs. That code stands in scripts of its own,
 * which the browser reads side by side and has all of once the page is loaded.
 */
export function launch() {
  readAhead();
  addEventListener('DOMContentLoaded', async () => (await import('./showApp')).showApp());
}
