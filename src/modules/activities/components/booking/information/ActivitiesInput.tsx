/*
 * Turns a saved value into a row that looks done, and a missing one into a row that invites a
 * press.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { IconRow } from '@/modules/checkout/components/IconRow';

/**
 * An empty `value` counts as a missing one, so the placeholder, the disabled colour and the right
 * arrow show for both.
 */
type Props = { value?: string; placeholder: string; icon?: string; onPress: () => void };

/** Opens a form, and says what it has saved. */
export function ActivitiesInput({ value, placeholder, icon, onPress }: Props) {
  const colors = useTheme().color.icon;
  const { icon16, icon20, icon24 } = ImageManager.v2;
  return (
    <IconRow
      icon={icon ?? icon20.User_Fill_20px}
      iconColor={value ? colors.fillPrimary : colors.disable}
      text={value || placeholder}
      isDone={!!value}
      endIcon={value ? icon16.more_16px : icon24.Right_S_24px}
      onPress={onPress}
    />
  );
}
