/*
 * Holds the place of the room list with two shimmering cards while rooms load.
 */
import { StyleSheet, View } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { WrapRoomCardRecommend } from '@/common/components/UI/placeholders/RoomCard';
import { Rect, Skeleton } from '@/platform/views/Skeleton';

/** Where two rooms will stand. */
export const SkeletonList = () => (
  <View style={styles.list}>
    <SkeletonRoom />
    <SkeletonRoom />
  </View>
);

function SkeletonRoom() {
  const width = CM.getScreenWidthWithMainPadding();
  const [picture, line] = [CM.getPoint(140), CM.getPoint(45)];
  // Both bars are inset by 10 on each side, hence the 20 taken off the width.
  const bar = { x: 10, width: width - 20, rx: 9 };
  // With a picture of 140 and a line of 45 the height is 301: the bars span 148 to 238 and 250 to
  // 290.5, which leaves 10.5 below.
  return (
    <WrapRoomCardRecommend style={styles.card}>
      <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={picture + 3 * line + 26}>
        <Rect x={0} y={0} width={width} height={picture} />
        <Rect {...bar} y={picture + 8} height={2 * line} />
        <Rect {...bar} y={picture + 2 * line + 20} height={0.9 * line} />
      </Skeleton>
    </WrapRoomCardRecommend>
  );
}

const styles = StyleSheet.create({ list: { gap: 16 }, card: { overflow: 'hidden' } });
