/*
 * Joins a theme with shared layout styles, the `CM` measures and the font tables into one context
 * value. `CM` measures the window at each call, whereas the sizes from `FontManager` were fixed
 * when that module loaded.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import { Platform, type ViewStyle } from 'react-native';
import { CM } from './CM';
import { ColorManager, type Theme } from './ColorManager';
import { FontManager, fontStyles } from './FontManager';

/**
 * `colorOpacity` counts only off Android, and `androidColor` only on it.
 */
type ShadowOptions = {
  opacity?: number;
  radius?: number;
  elevation?: number;
  colorOpacity?: number;
  androidColor?: string;
};

/**
 * Off Android the colour has its own alpha, which multiplies with `shadowOpacity`: the defaults
 * give 0.2 × 1.
 */
function showdow(options: ShadowOptions = {}): ViewStyle {
  const { opacity = 1, radius = 4, elevation = 3, colorOpacity = 0.2, androidColor = '#000' } = options;
  return {
    shadowColor: Platform.OS === 'android' ? androidColor : `rgba(0, 0, 0, ${colorOpacity})`,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: opacity,
    shadowRadius: radius,
    elevation,
  };
}

const styles = {
  row: { display: 'flex', flexDirection: 'row' },
  colum: { display: 'flex', flexDirection: 'column' },
  center: { alignContent: 'center', alignSelf: 'center', alignItems: 'center' },
  showdow,
} as const;

/** Face and weight of each of `fontStyles`, as styles. */
export const fontstyles = fontStyles;

const makeStyledTheme = (theme: Theme) => ({
  ...theme,
  styles,
  cm: CM,
  font: { size: FontManager, styles: fontstyles },
});

const StyledThemeContext = createContext(makeStyledTheme(ColorManager.defaultTheme));

/** Hands the theme down with shared styles, the screen's measures and the fonts. */
export function ThemeProviderStyled({ theme, children }: { theme: Theme; children?: ReactNode }) {
  // Keeps the value's identity while `theme` is the same object; a theme built inline by the
  // caller would redraw the context's readers at each render.
  const value = useMemo(() => makeStyledTheme(theme), [theme]);
  return <StyledThemeContext value={value}>{children}</StyledThemeContext>;
}
