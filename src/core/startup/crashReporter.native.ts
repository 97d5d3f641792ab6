import { isDevelopment } from '../config/flags';
import { settings } from '../config/settings';

const isOn = settings.crashReporterDsn !== '' && !isDevelopment();

/** Loaded on its first use, so that builds without a crash reporter don't need its native part. */
const client = () => require('@sentry/react-native') as typeof import('@sentry/react-native');

export function startCrashReporter() {
  if (isOn) client().init({ dsn: settings.crashReporterDsn, enabled: !__DEV__, debug: false });
}

/** Goes with every later report, in place of the context before. */
export function setCrashContext(context: Record<string, unknown>) {
  if (isOn) client().setContext('User Info', context);
}

export function reportCrash(error: unknown) {
  console.error(error);
  if (isOn) client().captureException(error);
}
