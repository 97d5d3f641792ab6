import { withInstallations } from './installations';
import { platformGetApp } from './project';

/** The remote values of the Firebase project; the caller decides how often to ask. */
export async function fetchProjectValues(): Promise<Record<string, string>> {
  const library = await withInstallations(import('firebase/remote-config'));
  const config = library.getRemoteConfig(platformGetApp());
  config.settings.minimumFetchIntervalMillis = 0;
  await library.fetchAndActivate(config);
  const entries = Object.entries(library.getAll(config));
  return Object.fromEntries(
    entries
      .filter(([, value]) => value.getSource() === 'remote')
      .map(([key, value]) => [key, value.asString()]),
  );
}
