/** The header follows the drag from this offset on. */
const START = 150;
/** A drag that went less far changes nothing. */
const GAP = 100;

/**
 * How far the header is hidden, from 0 to `ceiling`, once the list stands at `y`. What a drag adds grows with the way it
 * has gone since it began at `startY`.
 */
export function draggedClamp(clamp: number, y: number, startY: number | undefined, ceiling: number): number {
  'worklet';
  if (y <= 0) return 0;
  if (startY === undefined || y < START) return clamp;
  const way = y - startY;
  if (Math.abs(way) < GAP) return clamp;
  const step = (startY <= START ? way - START : way) + (way < 0 ? GAP : -GAP);
  return Math.min(Math.max(clamp + step, 0), ceiling);
}

/** Where a header that was let go half-way comes to rest: it goes on the way it had begun. */
export function restingClamp(clamp: number, ceiling: number): number {
  'worklet';
  if (clamp <= 0 || clamp >= ceiling) return clamp;
  return clamp <= ceiling / 2 ? ceiling : 0;
}
