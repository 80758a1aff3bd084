import { useRef } from 'react';
import type { TextInputHandle } from './TextInput';

/** For the buttons in a text field. A pressed one may go, and the focus with it: the field takes it before. */
export function useFromField() {
  const field = useRef<TextInputHandle>(null);
  return {
    onRef: (handle: TextInputHandle | null) => {
      field.current = handle;
    },
    fromField: (act: () => void) => () => {
      field.current?.focus();
      act();
    },
  };
}
