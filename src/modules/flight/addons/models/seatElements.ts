import { ElementTypeEnum, type SeatData } from './AncillarySeat';

export const CELL = 36;
export const CELL_GAP = 8;

const { TOILET, EXIT, GALLEY } = ElementTypeEnum;
const joining: readonly string[] = [TOILET, EXIT, GALLEY];

export interface SeatElement {
  /** The column of its first cell in the row. */
  readonly column: number;
  readonly cell: SeatData;
  width: number;
}

/** What is drawn for a row: toilets, exits and galleys side by side are one element each. */
export function seatElements(row: readonly SeatData[]): readonly SeatElement[] {
  const elements: SeatElement[] = [];
  row.forEach((cell, column) => {
    const last = elements.at(-1);
    if (last?.cell.type === cell.type && joining.includes(cell.type)) last.width += CELL_GAP + CELL;
    else elements.push({ column, cell, width: CELL });
  });
  return elements;
}
