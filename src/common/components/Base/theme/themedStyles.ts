import { StyleSheet } from 'react-native';
import type { Colors } from './ColorManager';
import { useTheme } from './ThemeProvider';

type Styles = Parameters<typeof StyleSheet.create>[0];

/** A hook for styles that need theme colours. The sheet is made once a theme, at its first use. */
export function themedStyles<S extends Styles>(make: (colors: Colors) => S & Styles): () => Readonly<S> {
  const sheets = new WeakMap<Colors, Readonly<S>>();
  return () => {
    const { color } = useTheme();
    let sheet = sheets.get(color);
    if (!sheet) {
      sheet = StyleSheet.create<S>(make(color));
      sheets.set(color, sheet);
    }
    return sheet;
  };
}
