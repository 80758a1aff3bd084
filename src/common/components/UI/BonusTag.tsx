/*
 * Wraps `Tag` with a fixed weight and theme colours, and swaps both background and text colour
 * when disabled.
 */
import type { ComponentProps } from 'react';
import { Tag } from '@/common/components/Base/Tag';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * The omitted props cannot be passed by callers, so the weight stays semibold.
 */
type Props = Omit<ComponentProps<typeof Tag>, 'mode' | 'iconSize' | 'weight'>;

/** A red pill with a number of points. */
export function BonusTag({ disabled, style, textStyle, ...rest }: Props) {
  // `useStyles` is declared further down, which works because this runs at render, after the
  // module has loaded. In the lists below later styles win, so the caller's `style` overrides even
  // the disabled look.
  const styles = useStyles();
  return (
    <Tag
      {...rest}
      weight="semibold"
      disabled={disabled}
      style={[styles.pill, disabled && styles.disabled, style]}
      textStyle={[styles.text, disabled && styles.textDisabled, textStyle]}
    />
  );
}

const useStyles = themedStyles(({ button, icon, typography }) => ({
  pill: { height: 24, paddingHorizontal: 8, borderWidth: 0, borderRadius: 12, backgroundColor: icon.error },
  disabled: { backgroundColor: button.disable },
  text: { fontSize: FontManager.extraSmall, color: typography.textWhite },
  textDisabled: { color: typography.textDisable },
}));
