import { useAtomValue, useSetAtom } from 'jotai';
import { useHydrateAtoms } from 'jotai/utils';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Dimensions, useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { isWeb } from '@/core/platform/device/device';
import { storageThemeAtom, themeAtom, userLoadingAtom } from '@/core/state/appAtoms';
import { AlertHost } from '@/ui/dialogs/AlertHost';
import { ToastHost } from '@/ui/dialogs/ToastHost';
import { ThemeProvider, useTheme } from '@/ui/theme/ThemeContext';
import { App } from './App';
import { AppWindow } from './AppWindow';
import { CrashBoundary } from './CrashBoundary';
import { GestureRoot } from './GestureRoot';

/** The provider shows nothing until it has measured. A browser has, before the learner is loaded. */
const initialMetrics = isWeb
  ? {
      insets: { top: 0, bottom: 0, left: 0, right: 0 },
      frame: { x: 0, y: 0, ...Dimensions.get('window') },
    }
  : undefined;

/** The root of the app: the theme, and what lies over every screen. */
export function UIWrapper() {
  useThemeChoice();
  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <ThemeProvider>
        <Background>
          <CrashBoundary>
            <App />
          </CrashBoundary>
          <AlertHost />
          <ToastHost />
        </Background>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

/** In the browser the page's logo shows through until the first screen is there, and never again. */
function Background({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const isLoading = useAtomValue(userLoadingAtom);
  const [isStarting, setStarting] = useState(isWeb);
  if (isStarting && !isLoading) setStarting(false);
  const backgroundColor = isStarting ? undefined : theme['background-basic-color-1'];
  return (
    <GestureRoot style={{ flex: 1, backgroundColor }}>
      <AppWindow>{children}</AppWindow>
    </GestureRoot>
  );
}

/**
 * The device decides on the theme until the learner has chosen one. A device that changes while the
 * app runs wins until the next start.
 */
function useThemeChoice() {
  const deviceTheme = useColorScheme();
  const chosenTheme = useAtomValue(storageThemeAtom);
  const setTheme = useSetAtom(themeAtom);
  // The effects below come too late for the first frame, which would flash up light at night.
  const isDark = (chosenTheme === 'no-value' ? deviceTheme : chosenTheme) === 'dark';
  useHydrateAtoms([[themeAtom, isDark ? 'dark' : 'light']] as const);

  useLayoutEffect(() => {
    if (deviceTheme === 'light' || deviceTheme === 'dark') setTheme(deviceTheme);
  }, [deviceTheme]);

  useLayoutEffect(() => {
    if (chosenTheme !== 'no-value') setTheme(chosenTheme);
  }, [chosenTheme]);
}
