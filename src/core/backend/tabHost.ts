import { isWeb } from '../platform/device/device';

/** Safari knows no names below "localhost". */
const hasNamesBelowLocalhost = () => isWeb && !/^Apple/.test(navigator.vendor ?? '');

/**
 * A name for this machine that only this tab uses. A browser opens six connections to one host, and
 * every tab keeps one or two for the database: the seventh would wait for ever.
 */
export function getTabHost(host: string): string {
  if (host !== 'localhost' || !hasNamesBelowLocalhost()) return host;
  return `tab${Math.random().toString(36).slice(2, 10)}.localhost`;
}
