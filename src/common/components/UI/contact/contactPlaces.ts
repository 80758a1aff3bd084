import { NAVBAR_HEIGHT } from '@/core/constants';

/** The size of the contact bubble that its places are worked out with. */
export const SIZE = 65;
const EDGE = 0.4 * SIZE;
/** The highest bar at the foot of a screen: a price with that for members on top. */
const BAR = 190;

type Window = { readonly width: number; readonly height: number };

/** How far down the open bubble stands: clear of that bar, which ends above the phone's own. */
export const openTop = (height: number, inset: number): number =>
  Math.min(0.75 * height, height - inset - BAR - 1.2 * SIZE);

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
