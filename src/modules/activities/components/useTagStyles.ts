/*
 * Builds a table of chip colours from the current theme and returns a function that looks a type
 * up in it. The result is kept until the theme's `color` changes, so renders in between get the
 * same object and function.
 */
import { useMemo } from 'react';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

/**
 * Fixed, so it stays the same in every theme.
 */
export const CATEGORY_BACKGROUND = '#DBEDFF';

/** The colours of a chip by its type: spread them into `TagChips.Item`. */
export function useTagStyles() {
  const { color } = useTheme();
  return useMemo(() => {
    const { typography, icon, background } = color;
    const types = {
      normal: { textColor: typography.textTextLink, iconColor: icon.fillPrimary, bgColor: 'transparent' },
      complete: { textColor: typography.textWhite, iconColor: icon.strokeWhite, bgColor: background.toggleSelected },
      completeRevert: { textColor: typography.textComplete, iconColor: icon.complete, bgColor: undefined },
      disable: { textColor: typography.textDisable, iconColor: icon.disable, bgColor: background.disabled },
      disableRevert: { textColor: typography.textDisable, iconColor: icon.disable, bgColor: 'transparent' },
      category: { textColor: typography.textPrimary, iconColor: typography.textPrimary, bgColor: CATEGORY_BACKGROUND },
    };
    // Without an argument the type is `normal`. The accepted names are taken from the table, so a
    // new row is known here at once.
    return { getTypeStyle: (type: keyof typeof types = 'normal') => types[type] };
  }, [color]);
}
