/*
 * Draws the head of the hotel page from one hotel record: name and stars beside the review score,
 * with the address in a box below. The same record feeds useMaps, whose onOpenMap decides whether
 * the address box gets a map button. While isLoad is set, a skeleton takes the place of the whole
 * block inside the same outer style, so the spacing below stays the same.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import { useMaps } from '../../hook/useMaps';
import type { ModelContentHotelInfo } from '../../models/content/ModelHotelContent';
import { HotelStarRating } from '../HotelStarRating';
import { Reviews } from '../Reviews';
import type { Loading } from './Section';

/** A hotel's name, class, score and address. */
export const HotelTitle = memo(function HotelTitle({ hotel, isLoad }: Loading & { hotel: ModelContentHotelInfo }) {
  const { hotelName, hotelStar, hotelAddress, locationPoint, score, scoreKey = '' } = hotel;
  const { onOpenMap } = useMaps({ ...locationPoint, locationName: hotelName });
  const { t } = useTranslation();
  const styles = useStyles();
  // Must stay below the hooks above: React needs the same hooks in the same order on each render,
  // and isLoad changes between renders.
  if (isLoad)
    return (
      <View style={styles.block}>
        <TitleSkeleton />
      </View>
    );
  // The !! keeps a score of 0 from being rendered as a bare number, which React Native rejects
  // outside a text element; a zero or missing score leaves the name the full row.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.name}>
          <TextStyled role="heading" aria-level={1} weight="bold" size="small">
            {hotelName}
          </TextStyled>
          <HotelStarRating rating={hotelStar} />
        </View>
        {!!score && <Reviews score={String(score)} scoreKey={t(scoreKey)} style={styles.score} />}
      </View>
      <View style={styles.addressBox}>
        <SVGBase xml={ImageManager.v2.commons.Hotel_Location} width={32} height={32} />
        <TextStyled color="textBody" size="extraBage" style={styles.address}>
          {hotelAddress}
        </TextStyled>
        {onOpenMap && (
          <Touchable hitSlop={10} onPress={onOpenMap} style={styles.map}>
            <SVGBase xml={ImageManager.v2.icon16.send_16px} />
            <TextStyled color="textButton" size="extraSmall">
              {t('hotel.detail.map')}
            </TextStyled>
          </Touchable>
        )}
      </View>
    </View>
  );
});

function TitleSkeleton() {
  const width = CM.getScreenWidthWithMainPadding();
  // The short bars are placed from the right edge: at a width of 343 they start at 273 and 293,
  // and both end at 343. The last bar runs from 48 to 88, the full skeleton height, so a taller
  // bar needs a larger height too.
  return (
    <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={88}>
      <Rect x={0} y={0} width={140} height={25} rx={5} />
      <Rect x={width - 70} y={0} width={70} height={20} rx={5} />
      <Rect x={width - 50} y={25} width={50} height={10} rx={5} />
      <Rect x={0} y={48} width={width} height={40} rx={10} />
    </Skeleton>
  );
}

/**
 * The name and the address both flex, so the score and the map button are pushed to the right
 * edge; the score may take at most 45% of its row.
 */
const useStyles = themedStyles(({ background }) => ({
  block: { gap: 12, marginBottom: 16 },
  row: { flexDirection: 'row', gap: 8 },
  name: { flex: 1, gap: 2 },
  score: { maxWidth: '45%' },
  addressBox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: background.whiteOverlay,
  },
  address: { flex: 1, lineHeight: 18 },
  map: { flexDirection: 'row', alignItems: 'center', gap: 4 },
}));
