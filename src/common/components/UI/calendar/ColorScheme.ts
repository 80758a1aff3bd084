import { useMemo } from 'react';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

/** Colours that a caller may give a calendar. Calendars draw `selectColor` and `dayOffColor`. */
export type ColorScheme = {
  readonly primary: string;
  readonly secondary: string;
  readonly background: string;
  /** The chosen days. */
  readonly selectColor: string;
  readonly buttonColor: string;
  /** Weekends and holidays. */
  readonly dayOffColor: string;
};

export const BaseColorScheme: ColorScheme = {
  primary: ColorManager.black,
  secondary: ColorManager.main1,
  background: ColorManager.white,
  selectColor: ColorManager.complete,
  buttonColor: ColorManager.main1,
  dayOffColor: ColorManager.main1,
};

/** The caller's scheme, else that of the theme. */
export function useColorScheme(given?: ColorScheme): ColorScheme {
  const { typography, background, button } = useTheme().color;
  return useMemo(
    () =>
      given ?? {
        primary: typography.textPrimary,
        secondary: button.primaryPressed,
        background: background.white,
        selectColor: background.toggleSelected,
        buttonColor: button.primaryNormal,
        dayOffColor: button.primaryNormal,
      },
    [given, typography, background, button],
  );
}
