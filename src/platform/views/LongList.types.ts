import type { ReactElement, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface LongListHandle {
  /** How far the list is scrolled. */
  offset(): number;
  /** The place of the last row that is in view or about to be. */
  lastDrawn(): number;
}

export interface LongListProps<Row> extends Pick<ScrollViewProps, 'onScroll' | 'contentContainerStyle'> {
  ref?: Ref<LongListHandle>;
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** About how high a row is. */
  rowHeight: number;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** The list was scrolled back to its start. */
  onStartReached?: () => void;
}

/** A list that has moved no further (points) is at its start. */
export const START = 16;
