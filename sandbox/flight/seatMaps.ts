/*
 * Builds the seat grid of a flight and wraps it in a record with its row layout. Nothing is
 * stored: each seat's status is worked out again from the flight and the seat number. An empty
 * grid stands for free seating and becomes an empty list instead of a record.
 */
import { chance } from '../chance.ts';
import { type Flight, hasPropellers } from './timetable.ts';

export const SEAT_PRICES = { front: 390, exit: 250, rest: 150 };

/**
 * The empty entry at index 3 is the aisle; fittings relies on that position, and the layout's six
 * seats per row on the six letters.
 */
const COLUMNS = ['A', 'B', 'C', '', 'D', 'E', 'F'];
const FRONT_ROWS = 3;
const EXIT_ROWS = [11, 12];

export interface Cell {
  readonly type: string;
  readonly row?: number;
  readonly no?: string;
  readonly status?: string;
  readonly price?: number;
  readonly ssr_ref?: string;
}

const fittings = (left: string, right: string): Cell[] =>
  COLUMNS.map((_, n) => ({ type: n < 3 ? left : n > 3 ? right : 'SPACE' }));

/** The cabin from front to back; the same seats are taken at every read. Propeller aircraft seat freely. */
export function cabinOf(flight: Flight, journey: number, segment: number): readonly (readonly Cell[])[] {
  if (hasPropellers(flight)) return [];
  const seat = (row: number, letter: string): Cell => {
    const no = `${row}${letter}`;
    // Journey and segment stay out of this text, so a flight shows the same taken seats in
    // whichever trip it is part of.
    const luck = chance(`${flight.airline.code}${flight.number} ${flight.departs} ${no}`);
    const price = SEAT_PRICES[row <= FRONT_ROWS ? 'front' : EXIT_ROWS.includes(row) ? 'exit' : 'rest'];
    // A draw of 0.01 is blocked, 0.15 occupied and 0.3 available.
    const status = luck < 0.02 ? 'BLOCKED' : luck < 0.3 ? 'OCCUPIED' : 'AVAILABLE';
    return { type: 'SEAT', row, no, status, price, ssr_ref: `SEAT.${journey}.${segment}.${no}` };
  };
  const rows = Array.from({ length: flight.aircraft.startsWith('Tern') ? 18 : 28 }, (_, n) => n + 1).flatMap((row) => {
    const seats = COLUMNS.map((letter): Cell => (letter ? seat(row, letter) : { type: 'SPACE', row }));
    // The exit strip goes in once, before row 11. It has no row number, so the layout skips it: 28
    // seat rows make 31 grid rows but 28 layout entries.
    return row === EXIT_ROWS[0] ? [fittings('EXIT', 'EXIT'), seats] : [seats];
  });
  return [fittings('TOILET', 'GALLEY'), ...rows, fittings('TOILET', 'TOILET')];
}

/** The seat map in the form of the flight service; none for a flight without one. */
export function seatMapRecord(flight: Flight, journeyIndex: number, segmentIndex: number) {
  const data = cabinOf(flight, journeyIndex, segmentIndex);
  if (data.length === 0) return [];
  const layout = data.flatMap(([first]) => (first?.row ? { row: first.row, number_of_seats: 6 } : []));
  return {
    journeyIndex,
    segmentIndex,
    layout: { number_of_floor: 1, seat_layouts_data: [{ floor: 1, layout, data }] },
  };
}
