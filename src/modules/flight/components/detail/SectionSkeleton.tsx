/*
 * Draws a placeholder for a title and its card, as wide as the screen less the page's side
 * padding.
 */
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { Rect, Skeleton } from '@/platform/views/Skeleton';

/** Where a titled card will stand. */
export function SectionSkeleton({ cardHeight = 60 }: { cardHeight?: number }) {
  // The card starts at 28, below a 20 high title and a gap of 8, so the default of 60 makes 88 in
  // all.
  const width = CM.screenWidth() - MAIN_PADDINGHORIZONTAL_LR;
  return (
    <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={28 + cardHeight}>
      <Rect x={0} y={0} width={84} height={20} rx={6} />
      <Rect x={0} y={28} width={width} height={cardHeight} rx={6} />
    </Skeleton>
  );
}
