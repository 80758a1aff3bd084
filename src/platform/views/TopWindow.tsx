import { Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopWindowProps } from './TopWindow.types';

const stay = () => {};

/**
 * Lies over the whole app, open modal windows included, for as long as it is drawn. Neither the back key nor Escape
 * closes it. iOS would not show a modal window beside another one, so there it is a layer over all windows.
 */
export function TopWindow({ children }: TopWindowProps) {
  if (Platform.OS === 'ios') return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <Modal transparent visible animationType="none" statusBarTranslucent navigationBarTranslucent onRequestClose={stay}>
      {children}
    </Modal>
  );
}
