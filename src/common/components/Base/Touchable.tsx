import { Platform, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

function markAsButton(view: unknown) {
  const element = view as Element | null;
  element?.setAttribute('role', 'button');
  return () => element?.removeAttribute('role');
}

/** Names a touch area a button. In a browser the plain role would make it a <button>, which may only hold text. */
export const buttonRole = Platform.OS === 'web' ? { ref: markAsButton } : ({ accessibilityRole: 'button' } as const);

/**
 * Props for a touch area that holds buttons, in which a screen reader would not find them: it takes fingers only, and
 * one of its buttons does the same for keyboards and screen readers.
 */
export const fingersOnly = { accessible: false, tabIndex: -1 } as const;

/** A touch area that dims while it is pressed. */
export const Touchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={0.6} {...(props.onPress && !props.accessibilityRole && buttonRole)} {...props} />
);
