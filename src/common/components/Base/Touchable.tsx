import { Platform, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

function markAsButton(view: unknown) {
  const element = view as Element | null;
  element?.setAttribute('role', 'button');
  return () => element?.removeAttribute('role');
}

/**
 * Names a touch area a button, also where it holds buttons. In a browser the plain role would make it a <button>, and
 * those must not hold one another.
 */
export const buttonRole = Platform.OS === 'web' ? { ref: markAsButton } : ({ accessibilityRole: 'button' } as const);

/** A touch area that dims while it is pressed. */
export const Touchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={0.6} {...(props.onPress && !props.accessibilityRole && buttonRole)} {...props} />
);
