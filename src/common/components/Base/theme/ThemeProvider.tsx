import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { ColorManager, type Colors } from './ColorManager';

const ThemeContext = createContext<Colors>(ColorManager.defaultTheme.colors);

/** Hands the colours of the theme in use to everything below it. */
export function ThemeProvider({ theme, children }: { theme: Colors; children?: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

/** Gives the theme to code that cannot call `useTheme`. */
export const ThemeConsumer = ThemeContext.Consumer;

export function useTheme(): { color: Colors } {
  const color = useContext(ThemeContext);
  return useMemo(() => ({ color }), [color]);
}
