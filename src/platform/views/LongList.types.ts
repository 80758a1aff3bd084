import type { ReactElement, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface LongListHandle {
  /** How far the list is scrolled. */
  offset(): number;
  /** The place of the last row that is in view or about to be. */
  lastDrawn(): number;
  /** Jumps to the start, as a new search or order needs. */
  scrollToTop(): void;
}

type Passed =
  'onScroll' | 'contentContainerStyle' | 'refreshControl' | 'keyboardShouldPersistTaps' | 'keyboardDismissMode';

export interface LongListProps<Row> extends Pick<ScrollViewProps, Passed> {
  ref?: Ref<LongListHandle>;
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** The usual height of a row. */
  rowHeight: number;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** The list was scrolled back to its start. */
  onStartReached?: () => void;
  /**
   * The last row is near: told once, again when the rows have changed, and again whenever the traveller sets out for the
   * end anew, for the next page may have failed. That page may also still be on its way.
   */
  onEndReached?: () => void;
}

/** A list that has moved no further (points) is at its start. */
export const START = 16;
/** A list with no more than this share of its own height left to scroll is at its end. */
export const END = 0.5;
