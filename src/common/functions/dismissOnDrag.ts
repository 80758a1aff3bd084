import { Platform } from 'react-native';

/**
 * The value for `keyboardDismissMode`. In a browser any scroll would take the focus from the field being typed in, also
 * the scroll that makes room for the keyboard.
 */
export const dismissOnDrag = Platform.OS === 'web' ? 'none' : 'on-drag';
