/** The rows of a list that are drawn: from `first` to before `end`. */
export interface RowWindow {
  readonly first: number;
  readonly end: number;
}

/**
 * Rows are needed so many screens ahead and behind, and are then drawn further than that: much of what new rows cost a
 * browser is the same for one as for several.
 */
const NEEDED = 0.75;
const DRAWN = 1.75;
/** At the start all rows may be replaced at any moment, so few are drawn ahead there. */
const DRAWN_AT_START = 0.25;

/** Where the rows of a list lie, by their heights as measured and a guess for those that were never drawn. */
export class RowPlaces {
  readonly heights: number[] = [];

  constructor(private readonly guess: number) {}

  topOf(row: number): number {
    let top = 0;
    for (let n = 0; n < row; n++) top += this.heightOf(n);
    return top;
  }

  atStart(screen: number): RowWindow {
    return this.within(DRAWN_AT_START, 0, screen);
  }
  /** What to draw for a screen that begins `y` below the top of the first row: what is drawn, as long as that will do. */
  around(y: number, screen: number, drawn: RowWindow): RowWindow {
    const { first, end } = this.within(NEEDED, y, screen);
    return drawn.first <= first && drawn.end >= end ? drawn : this.within(DRAWN, y, screen);
  }

  /** The rows around a place, as if the list were endless: it may grow. */
  private within(screens: number, y: number, screen: number): RowWindow {
    return { first: this.rowAt(y - screens * screen), end: this.rowAt(y + (1 + screens) * screen) + 1 };
  }
  private rowAt(y: number): number {
    let row = 0;
    for (let bottom = this.heightOf(0); bottom <= y; bottom += this.heightOf(row)) row++;
    return row;
  }
  private heightOf(row: number): number {
    return this.heights[row] || this.guess;
  }
}
