import { useState } from 'react';

/** Whether a dialog is shown. It can still be tapped while it slides away, so closing is no flip. */
export function useModal() {
  const [isVisible, setVisible] = useState(false);
  return { isVisible, open: () => setVisible(true), close: () => setVisible(false) };
}
