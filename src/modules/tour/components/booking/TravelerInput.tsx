/*
 * Draws one pressable row whose look hangs on value alone. A filled value gives its own text, the
 * primary icon colour and the done state; undefined and an empty string both give the placeholder,
 * the disabled colour and the arrow.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { IconRow } from '@/modules/checkout/components/IconRow';

type Props = { value?: string; placholder: string; onPress: () => void };

/** Opens a form, and says whom it has saved. */
export function TravelerInput({ value, placholder, onPress }: Props) {
  const { icon } = useTheme().color;
  const { icon16, icon20, icon24 } = ImageManager.v2;
  return (
    <IconRow
      icon={icon20.User_Fill_20px}
      iconColor={value ? icon.fillPrimary : icon.disable}
      text={value || placholder}
      isDone={!!value}
      endIcon={value ? icon16.more_16px : icon24.Right_S_24px}
      onPress={onPress}
    />
  );
}
