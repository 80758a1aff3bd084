/*
 * Draws a discount as a pressable row, whose icon colour and done mark both follow isChosen.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { IconRow } from '@/modules/checkout/components/IconRow';

/**
 * The leftIcon is SVG source, and the general discount icon stands in when it is absent. An absent
 * isChosen counts as not chosen.
 */
type Props = { title: string; isChosen?: boolean; leftIcon?: string; onPress: () => void };

/** A discount that can be chosen, or has been. */
export function ActivitiesOption({ title, isChosen, leftIcon, onPress }: Props) {
  const { icon } = useTheme().color;
  return (
    <IconRow
      icon={leftIcon ?? ImageManager.v2.icon20.Discount_20px}
      iconColor={isChosen ? icon.complete : icon.fillEmpty}
      text={title}
      isDone={isChosen}
      endIcon={ImageManager.v2.icon24.Right_S_24px}
      onPress={onPress}
    />
  );
}
