import { NumberFormat } from '@/core/locale/NumberFormat';

const METRES_IN = new Map([
  ['km', 1000],
  ['m', 1],
  ['mi', 1609],
]);

/** A distance as texts in the unit that the traveller chose; as it was given when that unit is unknown. */
export function distanceIn(unitId: string, metres: number, given: { distance: number; unit: string }) {
  const length = METRES_IN.get(unitId.toLowerCase());
  return {
    distance: NumberFormat.numberWithCommas(length ? metres / length : given.distance, true),
    unit: (length ? unitId : given.unit).toLowerCase(),
  };
}
