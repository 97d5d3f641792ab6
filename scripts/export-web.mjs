/** Builds the web app as it is shipped, into `dist`. Further arguments go to Expo's export. */
import { spawnSync } from 'node:child_process';
import { expoCommand, expoEnvironment } from './machine.mjs';

/** Leaves out what nothing imports: a sixth of the libraries. */
const treeShaking = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

const { status } = spawnSync(
  process.execPath,
  [expoCommand, 'export', '--platform', 'web', ...process.argv.slice(2)],
  { env: { ...process.env, ...expoEnvironment, ...treeShaking }, stdio: 'inherit' },
);
process.exit(status ?? 1);
