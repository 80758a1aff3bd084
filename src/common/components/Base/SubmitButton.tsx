import { observer } from 'mobx-react-lite';
import { Button, type ButtonProps } from './Button';
import { hasUnreportedText } from './inputs/unreportedText';

type Props = Partial<ButtonProps> & {
  /** Gets the presses while the button is off, to show what is missing. */
  onRefused?: () => void;
};

/**
 * The button that sends a form. Fields report when they are left, so it may be off only for want of what is being
 * typed: it then takes the tap all the same, which leaves the field, and goes ahead if the form is complete by its end.
 */
export const SubmitButton = observer(function SubmitButton({ onPress, onRefused, ...button }: Props) {
  return (
    <Button
      type="solid"
      size="large"
      {...button}
      staysPressable={!!onRefused || hasUnreportedText()}
      onPress={button.disabled ? onRefused : onPress}
    />
  );
});
