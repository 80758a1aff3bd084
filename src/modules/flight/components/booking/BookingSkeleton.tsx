import { useWindowDimensions, View } from 'react-native';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { Rect, Skeleton } from '@/platform/views/Skeleton';

type BlockProps = {
  /** The heights of what is to come, from top to bottom. */
  heights: readonly number[];
};
const GAP = 12;

/** Holds the place of some titles, cards and fields. */
export function SkeletonBlock({ heights }: BlockProps) {
  const width = useWindowDimensions().width - MAIN_PADDINGHORIZONTAL_LR;
  const tops = heights.map((_, n) => heights.slice(0, n).reduce((sum, height) => sum + height + GAP, 0));
  const height = (tops.at(-1) ?? 0) + (heights.at(-1) ?? 0);
  return (
    <Skeleton width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...ColorManager.skeleton}>
      {heights.map((each, n) => (
        <Rect key={tops[n]} x={0} y={tops[n]} rx={8} width={each > TITLE ? width : width / 2} height={each} />
      ))}
    </Skeleton>
  );
}

export const TITLE = 20;
export const FIELD = 44;
export const CARD = 180;

/** The traveller step while it loads. */
export const BookingSkeleton = () => (
  <View style={{ gap: 24 }}>
    <SkeletonBlock heights={[TITLE, CARD, TITLE]} />
    <SkeletonBlock heights={[TITLE, FIELD]} />
    <SkeletonBlock heights={[TITLE, FIELD]} />
  </View>
);
