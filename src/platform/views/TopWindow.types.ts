import type { ReactNode } from 'react';

export interface TopWindowProps {
  /** Tells something that needs an answer. */
  isAlert?: boolean;
  /** What a browser's screen reader says first: a text, or the id of the view that holds it. */
  label?: string;
  labelledBy?: string;
  children?: ReactNode;
}
