import type { ReactNode } from 'react';

export type SweepProps = {
  /** It moves from so many points at the left of its place to as many at the right. */
  reach: number;
  /** The time of one pass. */
  ms: number;
  /** Rests at the left. */
  isStill?: boolean;
  children: ReactNode;
};
