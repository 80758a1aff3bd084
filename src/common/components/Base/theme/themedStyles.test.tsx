/*
 * Proves the caching of `themedStyles` by counting calls to `make`, and the switch of theme by
 * reading the colour the browser environment computes.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Text } from '../Text';
import { ColorManager, type Colors, type Theme } from './ColorManager';
import { ThemeProvider } from './ThemeProvider';
import { themedStyles } from './themedStyles';

const make = vi.fn(({ button }: Colors) => ({ title: { color: button.primaryNormal } }));
const useStyles = themedStyles(make);
const Caption = () => <Text style={useStyles().title}>Trips</Text>;
/**
 * Two captions use the same hook, so a sheet made per component would show up as a second call.
 */
const page = (theme: Theme) => (
  <ThemeProvider theme={theme.colors}>
    <Caption />
    <Caption />
  </ThemeProvider>
);
const colour = () => getComputedStyle(screen.getAllByText('Trips')[0]!).color;

test('a sheet is made once a theme, and views follow the theme', () => {
  const { defaultTheme, darkTheme } = ColorManager;
  const { rerender } = render(page(defaultTheme));
  rerender(page(defaultTheme));
  expect(make).toHaveBeenCalledTimes(1);
  rerender(page(darkTheme));
  // `darkTheme` has `#1A34A3` here: 1A is 26, 34 is 52, A3 is 163.
  expect(colour()).toBe('rgb(26, 52, 163)');
  rerender(page(defaultTheme));
  expect(colour()).toBe('rgb(47, 151, 255)');
  // One call for each theme: going back to the first finds its sheet still kept.
  expect(make).toHaveBeenCalledTimes(2);
});
