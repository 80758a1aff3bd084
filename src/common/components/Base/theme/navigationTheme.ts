import { DefaultTheme } from '@react-navigation/native';
import type { Theme } from './ColorManager';

/** A theme in the form that the navigation container reads: its `background` is one colour, not a group. */
export const navigationTheme = ({ colors }: Theme): ReactNavigation.Theme => ({
  ...DefaultTheme,
  colors: {
    primary: colors.primary,
    background: colors.background.white,
    card: colors.card,
    text: colors.text,
    border: colors.border,
    notification: colors.notification,
  },
});
