import { isLocalMode, settings } from '@/core/config/settings';
import { reportLocally } from './localReports';

type Sentry = typeof import('@sentry/react-native');

/** Loaded on its first use, and never without its setting. */
const client = (): Sentry | undefined =>
  settings.crashReporterDsn ? require('@sentry/react-native') : undefined;

export const startCrashReporter = () =>
  client()?.init({ dsn: settings.crashReporterDsn, enabled: !__DEV__, debug: false });

/** Attaches values to every later report, in place of those under the same name; null takes them off. */
export const setCrashContext = (name: string, values: object | null) =>
  client()?.setContext(name, values && { ...values });

/** For errors that the learner never sees but that should not happen. */
export function reportError(error: unknown) {
  console.error(error);
  client()?.captureException(error);
  if (isLocalMode) reportLocally({ service: 'crashes', call: 'report', error: String(error) });
}
