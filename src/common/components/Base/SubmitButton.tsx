import { use } from 'react';
import { Button, type ButtonProps } from './Button';
import { FormContext } from './inputs/FormGuide';
import { useLiveTyping } from './inputs/useTyping';

/** The button that sends a form. It is on as soon as the form would be taken, also while the last field is being typed in. */
export function SubmitButton(button: Partial<ButtonProps>) {
  const { refuse } = use(FormContext);
  useLiveTyping();
  return (
    <Button
      type="solid"
      size="large"
      {...button}
      staysPressable={!!refuse}
      onPress={button.disabled ? refuse : button.onPress}
    />
  );
}
