import { useAtom, useSetAtom } from 'jotai';
import { createContext, type ReactNode, use, useEffect } from 'react';
import { platformSetPageTheme } from '@/core/platform/device/device';
import { storageThemeAtom, type ThemeName, themeAtom } from '@/core/state/appAtoms';
import { darkTheme, lightTheme, type Theme } from './themes';

export const ThemeContext = createContext<{ theme: ThemeName; toggleTheme: () => void }>({
  theme: 'light',
  toggleTheme: () => {},
});

/** Gives everything inside the theme in use, and the way to switch it. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useAtom(themeAtom);
  const storeTheme = useSetAtom(storageThemeAtom);

  useEffect(() => platformSetPageTheme(theme !== 'light'), [theme]);

  const toggleTheme = () => {
    const next = theme === 'light' ? 'dark' : 'light';
    setTheme(next);
    storeTheme(next);
  };

  return <ThemeContext value={{ theme, toggleTheme }}>{children}</ThemeContext>;
}

/**
 * The colours of the theme in use by their keys. A key that is put together needs `as const`:
 * theme[`background-${accent}` as const], with an `AccentKey`.
 */
export function useTheme(): Theme {
  return use(ThemeContext).theme === 'light' ? lightTheme : darkTheme;
}
