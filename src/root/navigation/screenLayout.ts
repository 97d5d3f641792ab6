import { showHeaderBar } from '@/core/navigation/navigationHelpers';
import { isBigScreen, isSmallBigScreen } from '@/core/storage/screenSize';
import { SPACER_SIZE } from '@/ui/theme/sizes';

/** How a phone or tablet may be held while a screen shows. Tablets show the chat in two columns. */
export function orientationOf(screen: 'chat' | 'other', width: number) {
  if (!isBigScreen(width)) return 'portrait';
  return screen === 'chat' && isSmallBigScreen(width) ? 'landscape' : 'all';
}

type TabBarPlace = {
  width: number;
  bottomInset: number;
  /** As `getMobileOperatingSystemInBrowser` names it. */
  browserOS: string;
  platform: string;
};

/**
 * 0 while the web header bar takes the place of the tabs. Android's own bar lies over the app and
 * takes every press, so the tabs stand wholly above it; an iPhone's line only needs some room.
 */
export function getTabNavigationBarHeight(place: TabBarPlace): number {
  if (!place.width || showHeaderBar(place.width, place.browserOS)) return 0;
  const { platform, bottomInset } = place;
  const room = platform === 'android' ? bottomInset : Math.max(0, bottomInset - 20);
  return 55 + room;
}

export function tabBarPadding({ width, bottomInset, browserOS, platform }: TabBarPlace) {
  const side = isSmallBigScreen(width) ? width * 0.2 : 0;
  const sides = { paddingLeft: side, paddingRight: side };
  if (showHeaderBar(width, browserOS)) return { ...sides, paddingTop: 0, paddingBottom: 0 };

  const isPhoneBrowser = browserOS === 'Android' || browserOS === 'iOS';
  const highestInset = isSmallBigScreen(width) || isPhoneBrowser ? 30 : 14;
  const inset = platform === 'android' ? bottomInset : Math.min(highestInset, bottomInset);
  return { ...sides, paddingTop: SPACER_SIZE.sm, paddingBottom: inset + SPACER_SIZE.sm };
}
