import { installedBrowser } from '~/scripts/browser';

/**
 * A full Chromium builds its address bar anew for every test, which costs as much as starting the
 * app. Only the last list of this kind counts, so what the test tool needs switched off is repeated.
 */
const switchedOff = [
  ['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup', 'AimEnabled'],
  ['AvoidUnnecessaryBeforeUnloadCheckSync', 'DestroyProfileOnBrowserClose', 'PaintHolding'],
  ['HttpsUpgrades', 'ThirdPartyStoragePartitioning', 'Translate', 'LensOverlay'],
  ['MediaRouter', 'DialMediaRouteProvider', 'GlobalMediaControls'],
  ['OptimizationHints', 'NetworkTimeServiceQuerying'],
].flat();

/** How the scenarios start their browser. */
export const launchOptions = (...args: string[]) => ({
  executablePath: installedBrowser(),
  args: [`--disable-features=${switchedOff.join()}`, ...args],
});
