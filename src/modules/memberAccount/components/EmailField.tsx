/*
 * Sets up the shared text input for a required email address, with the matching keyboard and
 * autofill type, and colours its icon by the field's mode.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

type Props = Pick<TextInputProps, 'title' | 'placeholder' | 'value' | 'onChangeText' | 'mode' | 'errorMessage'> & {
  icon?: string;
  /** The icon turns green with the frame. */
  marksPass?: boolean;
};

export function EmailField({ icon = ImageManager.v2.icon20.Mail_20px, marksPass, ...field }: Props) {
  const colors = useTheme().color.icon;
  // Green needs both `marksPass` and the PASS mode. ERROR is tested later, at the icon itself, and
  // wins whether or not `marksPass` is set.
  const iconColor = marksPass && field.mode === InputTextModeEnum.PASS ? colors.complete : colors.fillEmpty;
  return (
    <TextInput
      {...field}
      isNeeded
      editable
      keyboardType="email-address"
      textContentType="emailAddress"
      iconLeft={icon}
      iconLeftColor={field.mode === InputTextModeEnum.ERROR ? colors.error : iconColor}
    />
  );
}
