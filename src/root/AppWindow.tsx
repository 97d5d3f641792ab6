import { StatusBar } from 'expo-status-bar';
import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeAtom } from '@/core/state/appAtoms';
import { CoveredContext } from '@/ui/keyboard/useRoom';
import { useKeyboardCover } from './useKeyboardCover';

/**
 * Phones draw the app from edge to edge and lay the keyboard over it. This is the one place that
 * makes room: every screen ends above the keyboard and beside a notch, as if the window were
 * smaller. The bars at the top and the bottom are left to the screens, which scroll behind them.
 */
export function AppWindow({ children }: { children: ReactNode }) {
  const isLight = useAtomValue(themeAtom) === 'light';
  const { top, bottom, left, right } = useSafeAreaInsets();
  const keyboard = useKeyboardCover();
  const insets = { top, bottom: Math.max(0, bottom - keyboard), left: 0, right: 0 };
  return (
    <>
      <View
        testID="appWindow"
        style={{ flex: 1, marginLeft: left, marginRight: right, marginBottom: keyboard }}
      >
        <CoveredContext value={{ sides: left + right, keyboard }}>
          <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
        </CoveredContext>
      </View>
      {/* The system's bar has no colour of its own any more. */}
      <View
        style={[styles.statusBar, { height: top, backgroundColor: isLight ? 'white' : 'black' }]}
      />
      <StatusBar style={isLight ? 'dark' : 'light'} />
    </>
  );
}

const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
