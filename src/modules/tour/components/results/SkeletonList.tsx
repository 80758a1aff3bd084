/*
 * Draws two placeholder cards that imitate the layout of a tour card: picture, title lines, three
 * columns and a price row. The sizes are worked out from the screen width and the real picture
 * height, so the list shifts little when tours replace them.
 */
import { StyleSheet } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { WrapRoomCard, WrapRoomCardRecommend } from '@/common/components/UI/placeholders/RoomCard';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import { PICTURE_HEIGHT } from './SlidImages';

/** Where the next tours will stand. */
export const SkeletonList = () => (
  <>
    <SkeletonRoomCard />
    <SkeletonRoomCard />
  </>
);

function SkeletonRoomCard() {
  // The 24 is the card's padding of 12 on both sides.
  const width = CM.getScreenWidthWithMainPadding() - 24;
  // Scaled just as the real picture is, and every row below is placed from it. The last block ends
  // at top + 160, within the height of top + 164. At a width of 300 the three columns span 0 to
  // 138, 147 to 219 and 228 to 300.
  const top = CM.getPoint(PICTURE_HEIGHT);
  return (
    <WrapRoomCardRecommend style={styles.frame}>
      <WrapRoomCard style={styles.card}>
        <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={top + 164}>
          <Rect x={0} y={0} width={width} height={top} rx={8} />
          <Rect x={0} y={top + 14} width={width} height={14} rx={7} />
          <Rect x={0} y={top + 36} width={width * 0.6} height={14} rx={7} />
          <Rect x={0} y={top + 66} width={width * 0.46} height={44} rx={8} />
          <Rect x={width * 0.49} y={top + 66} width={width * 0.24} height={44} rx={8} />
          <Rect x={width * 0.76} y={top + 66} width={width * 0.24} height={44} rx={8} />
          <Rect x={0} y={top + 128} width={width} height={32} rx={8} />
        </Skeleton>
      </WrapRoomCard>
    </WrapRoomCardRecommend>
  );
}

/**
 * These margins equal those of the row in TourCard; change them together.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: MAIN_PADDINGHORIZONTAL, marginTop: 12, marginBottom: 4 },
  card: { padding: 12 },
});
