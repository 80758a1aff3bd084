import { sumOf } from '@/core/sumOf';
import { occupancyCodes } from '../occupancy';
import { type CartItems, countedLines, isChildCode } from './cartLines';

export interface TravelerSlot {
  /** "1ATwin-0": the traveller is saved under it. */
  readonly key: string;
  /** Says "Adult" or "Child". */
  readonly label: string;
}

export const codeOfSlot = (key: string): string => key.split('-')[0] ?? '';

/** One for each counted traveller. A code's numbers run on through both variants, so that no two share a key. */
export function travelerSlots(items: CartItems): readonly TravelerSlot[] {
  const lines = countedLines(items);
  return occupancyCodes.flatMap((code) => {
    const length = sumOf(lines, (line) => (line.code === code ? line.quantity : 0));
    const label = isChildCode(code) ? 'tour.traveler.type.child.text' : 'tour.traveler.type.adult.text';
    return Array.from({ length }, (_, index) => ({ key: `${code}-${index}`, label }));
  });
}
