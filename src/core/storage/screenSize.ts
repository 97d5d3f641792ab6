import { useWindowDimensions } from 'react-native';

/** Tablets and browser windows. */
export const isBigScreen = (width: number) => width >= 768;

/** Tablets and narrow browser windows: big, but without room for the web header bar. */
export const isSmallBigScreen = (width: number) => width >= 768 && width <= 1024;

export const useIsBigScreen = () => isBigScreen(useWindowDimensions().width);

export const useIsSmallScreen = () => useWindowDimensions().width <= 900;
