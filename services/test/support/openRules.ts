import type { Rules } from '~/services/src/rules/access.ts';

/** Everybody may do everything: for tests of the protocols. */
export const openRules: Rules = {
  get: () => true,
  list: () => true,
  change: () => true,
  file: () => true,
};
