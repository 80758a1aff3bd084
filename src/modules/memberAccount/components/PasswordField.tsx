import { ImageManager } from '@/common/assets/ImageManager';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = Pick<
  TextInputProps,
  | 'title'
  | 'placeholder'
  | 'value'
  | 'onChangeText'
  | 'mode'
  | 'errorMessage'
  | 'maxLength'
  | 'clearClipboard'
  | 'onRef'
> & {
  /** The keyboard's last key does what the form is for. */
  onSubmit?: () => void;
  /** The keyboard's last key leads on to another field. */
  onNext?: () => void;
  /** The lock turns green with the frame. */
  marksPass?: boolean;
  hidden: boolean;
  /** The eye was pressed. */
  onToggle: () => void;
};

/** A password, with an eye that shows it. */
export function PasswordField({ hidden, onToggle, onSubmit, onNext, marksPass, ...field }: Props) {
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const { icon20, icon24 } = ImageManager.v2;
  const lockColor = marksPass && field.mode === InputTextModeEnum.PASS ? icon.complete : icon.fillEmpty;
  return (
    <TextInput
      {...field}
      isNeeded
      editable
      type={hidden ? 'password' : 'text'}
      returnKeyType={onNext ? 'next' : onSubmit && 'go'}
      onSubmitEditing={onNext ?? onSubmit}
      textContentType="oneTimeCode" // otherwise iOS covers the field with a password of its own
      iconLeft={icon20.Password_20px}
      iconLeftColor={field.mode === InputTextModeEnum.ERROR ? icon.error : lockColor}
      iconRight={hidden ? icon24.eye_off_24px : icon24.eye_24px}
      iconRightColor={icon.black}
      iconRightLabel={t(hidden ? 'member.password.show' : 'member.password.hide', {
        field: field.title || field.placeholder,
      })}
      iconRightAction={onToggle}
    />
  );
}
