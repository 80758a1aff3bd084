import { type ReactNode, useEffect } from 'react';
import { Modal } from 'react-native';
import { screenFocus } from '@/platform/screen/screenFocus';
import { useDialogName } from './useDialogName';
import { countWindow } from './useTurn';

type Props = {
  /** The phone's back key, and Escape. */
  onRequestClose: () => void;
  /** What a screen reader calls it: its first words when absent, which are its title. */
  label?: string;
  children: ReactNode;
};

/** A see-through window over the whole app, for as long as it is drawn. */
export function ModalWindow({ onRequestClose, label, children }: Props) {
  const name = useDialogName(label);
  useEffect(countWindow, []);
  useEffect(() => screenFocus.regain, []);
  return (
    <Modal
      {...name}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      {children}
    </Modal>
  );
}
