import { NAVBAR_HEIGHT } from '@/core/constants';

/** How large the contact bubble is, as far as its places go. */
export const SIZE = 65;
const EDGE = 0.4 * SIZE;

type Window = { readonly width: number; readonly height: number };

/** Whether the bubble may stay where a finger at `x`, `y` of the screen lets it go. */
export function mayRest(x: number, y: number, { width, height }: Window): boolean {
  'worklet';
  return x >= EDGE && x <= width - EDGE && y > NAVBAR_HEIGHT + SIZE && y <= 0.85 * height + SIZE;
}

/** 1 when the actions fan out downwards, else -1. `droppedAt` is 0 for a bubble that was never moved. */
export function fanSide(droppedAt: number, { height }: Window): 1 | -1 {
  'worklet';
  return droppedAt === 0 || droppedAt > height / 2 ? -1 : 1;
}
