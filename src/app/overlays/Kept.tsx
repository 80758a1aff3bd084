import { memo, type ReactNode } from 'react';

/** Content that stays as it was while its window closes: who closes a window may empty it at the same moment. */
export const Kept = memo(
  ({ children }: { isOpen: boolean; children: ReactNode }) => children,
  (_before, { isOpen }) => !isOpen,
);
