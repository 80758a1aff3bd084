/*
 * Shows a discount as a pressable row, with the discount icon unless the caller brings another
 * one, and an arrow at its end.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { IconRow } from '@/modules/checkout/components/IconRow';

type Props = { title: string; isChosen?: boolean; leftIcon?: string; onPress: () => void };

/** A discount that can be chosen, or has been. */
export const ActivitiesOption = ({ title, isChosen, leftIcon, onPress }: Props) => (
  <IconRow
    icon={leftIcon ?? ImageManager.v2.icon20.Discount_20px}
    text={title}
    isDone={isChosen}
    endIcon={ImageManager.v2.icon24.Right_S_24px}
    onPress={onPress}
  />
);
