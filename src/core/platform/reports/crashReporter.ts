import { isLocalMode } from '@/core/config/settings';
import { reportLocally } from './localReports';

/* The browser build sends no crash reports; its console has the errors. */

export const startCrashReporter = () => {};

export const setCrashContext = (_name: string, _values: object | null) => {};

/** For errors that the learner never sees but that should not happen. */
export function reportError(error: unknown) {
  console.error(error);
  if (isLocalMode) reportLocally({ service: 'crashes', call: 'report', error: String(error) });
}
