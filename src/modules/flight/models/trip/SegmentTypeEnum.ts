/** The points of a journey in the trip detail: it begins, arrives at a stop, leaves the stop, ends. */
export const SegmentTypeEnum = {
  BEGIN: 'BEGIN',
  TRANSIT: 'TRANSIT',
  START_FROM_TRANSIT: 'START_FROM_TRANSIT',
  END: 'END',
} as const;
export type SegmentTypeEnum = (typeof SegmentTypeEnum)[keyof typeof SegmentTypeEnum];
