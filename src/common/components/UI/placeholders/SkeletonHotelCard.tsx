import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CardHotel, WrapCardHotel } from '@/common/components/Base/layout/StyledBoxes';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { Path, Rect, Skeleton } from '@/platform/views/Skeleton';

const PICTURE = { width: CM.getScreenWidthWithMainPadding(), height: CM.getPoint(173) };
/**
 * The 20 are the two side margins of 10 in `styles.texts`; change them together, or the blocks no
 * longer fit the card.
 */
const INNER = PICTURE.width - 20;
/**
 * Title and stars together leave 40 points free, which `space-between` puts between them. With an
 * INNER of 335, they are 228 and 67 wide.
 */
const TITLE = { width: INNER * 0.8 - 40, height: CM.getPoint(45) };
/**
 * The star centres run from 5 to the width less 5: for 67, from 5 to 62.
 */
const STARS = { width: INNER * 0.2, height: 35 };
/**
 * Height of the whole price area; the bars below take fractions of it.
 */
const PRICE = CM.getPoint(76);

/** Five stars of 10 points, spread over their block. */
const FIVE_STARS = [0, 1, 2, 3, 4]
  .map((star) => 5 + (star * (STARS.width - 10)) / 4)
  .map((x) => `M${x} 0l1.5 3.3 3.5.4-2.6 2.4.7 3.5-3.1-1.8-3.1 1.8.7-3.5-2.6-2.4 3.5-.4z`)
  .join('');

/**
 * One shimmering drawing area. Its shapes are placed in its own coordinates, so they should stay
 * within `width` and `height`. It is hidden from screen readers, since it holds nothing to read.
 */
function Shimmer({ width, height, children }: { width: number; height: number; children: ReactNode }) {
  return (
    <Skeleton aria-hidden speed={2} width={width} height={height} {...ColorManager.skeleton}>
      {children}
    </Skeleton>
  );
}

/** The picture of a card; `isCount` marks the places of its heart and its counter. */
export function SkeletonImage({ isCount }: { isCount?: boolean }) {
  // The marks come after the picture and are placed absolutely, so they lie on top of it and take
  // no room in the layout.
  return (
    <View style={styles.picture}>
      <Shimmer {...PICTURE}>
        <Rect {...PICTURE} />
      </Shimmer>
      {isCount && <View style={[styles.mark, styles.heart]} />}
      {isCount && <View style={[styles.mark, styles.counter]} />}
    </View>
  );
}

/**
 * `underStars` is drawn in the same area as the stars, which is 35 high, and therefore brings its
 * own `y`. The title's two bars take 0.5 and 0.35 of its height, with a gap of 0.15 between them.
 */
function Frame({ underStars, children }: { underStars: ReactNode; children: ReactNode }) {
  return (
    <WrapCardHotel style={styles.card}>
      <SkeletonImage isCount />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Shimmer {...TITLE}>
            <Rect width={Math.min(230, TITLE.width)} height={TITLE.height * 0.5} rx={4} />
            <Rect y={TITLE.height * 0.65} width={130} height={TITLE.height * 0.35} rx={4} />
          </Shimmer>
          <Shimmer {...STARS}>
            <Path d={FIVE_STARS} />
            {underStars}
          </Shimmer>
        </View>
        {children}
      </View>
    </WrapCardHotel>
  );
}

/**
 * Price area in two parts, with a divider between a short line and a full-width bar. At a PRICE of
 * 76 the bar under the stars spans 18 to 33.2, just inside the 35 of its area.
 */
export const SkeletonHotelCard = () => (
  <Frame underStars={<Rect y={18} width={STARS.width} height={PRICE * 0.2} rx={4} />}>
    <Shimmer width={INNER} height={PRICE * 0.2}>
      <Rect width={143} height={PRICE * 0.2} rx={4} />
    </Shimmer>
    <Divider />
    <Shimmer width={INNER} height={PRICE * 0.45}>
      <Rect width={INNER} height={PRICE * 0.45} rx={12} />
    </Shimmer>
  </Frame>
);

/** The same card with its prices in one block. */
export const SkeletonHotelCardd = () => (
  <CardHotel disabled>
    <Frame underStars={<Rect x={STARS.width - 77} y={18} width={77} height={11} rx={4} />}>
      <Shimmer width={INNER} height={PRICE}>
        <Rect x={INNER - 155} width={155} height={PRICE * 0.35} rx={4} />
        <Rect y={PRICE * 0.15} width={Math.min(143, INNER - 163)} height={PRICE * 0.2} rx={4} />
        <Rect y={PRICE * 0.55} width={INNER} height={PRICE * 0.45} rx={12} />
      </Shimmer>
    </Frame>
  </CardHotel>
);

/** A list of hotels that is on its way. */
export const SkeletonHotelCardList = () => (
  <View style={styles.list}>
    <SkeletonHotelCard />
    <SkeletonHotelCard />
  </View>
);

/**
 * `picture` needs its hidden overflow, since otherwise the square drawing would cover the rounded
 * upper corners.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  card: { marginBottom: 16, paddingBottom: 8 },
  picture: { overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  mark: { position: 'absolute', top: 8, borderRadius: 16, opacity: 0.45, backgroundColor: ColorManager.white },
  heart: { left: 8, width: 32, height: 32 },
  counter: { right: 8, width: 44, height: 20 },
  texts: { gap: 8, marginTop: 8, marginHorizontal: 10 },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
});
