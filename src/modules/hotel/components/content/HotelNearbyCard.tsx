/*
 * Draws the card of a suggested hotel, with its picture, name, address and price, and a skeleton
 * in the same frame. The price goes through two steps: `HotelPriceManager` works it out from the
 * rates and the stay, then `usePriceInfo` takes in whether the user is signed in. A tap pushes
 * that hotel's own page, with the search data that the suggestion carries. `HotelNearbyList`
 * supplies the stay and decides when the skeleton stands in.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ImageError } from '@/common/components/UI/gallery/ImageError';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import { usePriceInfo } from '../../hook/usePriceInfo';
import { HotelPriceManager } from '../../managers/HotelPriceManager';
import { readStay, type Stay } from '../../models/DataSearchHotel';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import { Hotel, type HotelNavigation } from '../../routes';

const WIDTH = 214;
/**
 * A function, so the screen is measured at each render and not once at import. Card and skeleton
 * both call it and so agree: 130 on a screen 390 wide.
 */
const pictureHeight = () => CM.screenWidth() / 3;

/**
 * The stay comes as single fields. An object built inline by the list would be new on each render,
 * and `memo` would then never spare one.
 */
type Props = Pick<Stay, 'checkIn' | 'checkOut' | 'numberOfRoom'> & {
  hotelInfo: ModelItemHotelSuggest;
  isAuthenticated: boolean;
};

/** Another hotel for the same stay. Its page opens on top of this one. */
export const HotelNearbyCard = memo(function HotelNearbyCard({ hotelInfo, isAuthenticated, ...stay }: Props) {
  const { hotelId, searchId, hotelName, currency, sellingRate, discount, memberPrice, strikethroughPrice } = hotelInfo;
  // Without it the page would name the stay only once its rooms have come.
  const criteria = hotelInfo.dataSearchHotel.checkIn ? readStay(hotelInfo.dataSearchHotel) : undefined;
  // `push` is needed below, since the page under this card can itself be `Hotel.Detail`: it adds
  // another page even for the same route, so going back returns to the first hotel.
  const navigation = useNavigation<HotelNavigation>();
  const styles = useStyles();
  // Names differ on the two sides: the stay's `numberOfRoom` goes in as `numberOfRooms`, and
  // `sellingRate` as `sellingPrice`. Despite its name, the call is used here for the price it
  // returns.
  const { price } = HotelPriceManager.formatDate(
    { ...stay, numberOfRooms: stay.numberOfRoom, totalTax: hotelInfo.taxAndFeeIncluded },
    { sellingPrice: sellingRate, discount, memberPrice, strikethroughPrice },
  );
  // The texts below must use `priceInfo` and not `price`, because the sign-in state enters only at
  // this step. The `!!` before the struck price matters too: a bare 0 would be printed as text
  // beside the selling price.
  const { priceInfo } = usePriceInfo({ ...price, isAuthenticated });
  return (
    <Touchable
      onPress={() => navigation.push(Hotel.Detail, { hotelId, searchId, title: hotelName, criteria })}
      style={styles.card}
    >
      <View style={[styles.picture, { height: pictureHeight() }]}>
        <ImageError uri={hotelInfo.imageUrl} />
      </View>
      <View style={styles.texts}>
        <TextStyled weight="bold" numberOfLines={3}>
          {hotelName}
        </TextStyled>
        <View style={styles.place}>
          <SVGBase
            xml={ImageManager.v2.icon16.Location_Fill_16px}
            width={13}
            height={13}
            color="#279BF2"
            style={styles.pin}
          />
          <TextStyled size="extraBage" color="textPlaceholder" style={styles.address}>
            {hotelInfo.hotelAddress}
          </TextStyled>
        </View>
        <TextStyled weight="bold" size="small" color="textButton">
          {`${priceText(priceInfo.sellingPrice, currency, false)} `}
          {!!priceInfo.strikethroughPrice && (
            <TextStyled strikethrough size="extraBage" color="textDisable">
              {priceText(priceInfo.strikethroughPrice, currency, false)}
            </TextStyled>
          )}
        </TextStyled>
      </View>
    </Touchable>
  );
});

export function SkeletonHotelNearby() {
  // With a picture of 130 the drawing is 214 high. The name's bar spans 142 to 158, the line lies
  // at 172, and both price bars end at 202, which leaves 12 at the bottom like the padding of the
  // real card.
  const top = pictureHeight();
  return (
    <View style={useStyles().card}>
      <Skeleton {...ColorManager.skeleton} speed={2} width={WIDTH} height={top + 84}>
        <Rect x={0} y={0} width={WIDTH} height={top} rx={12} />
        <Rect x={12} y={top + 12} width={150} height={16} rx={5} />
        <Rect x={12} y={top + 42} width={WIDTH - 24} height={1} />
        <Rect x={12} y={top + 56} width={64} height={16} rx={5} />
        <Rect x={84} y={top + 60} width={44} height={12} rx={5} />
      </Skeleton>
    </View>
  );
}

/**
 * When a card is taller than its content, `texts` and then `place` take up the spare height, so
 * the price stays at the foot. `overflow` on the picture is what cuts the image to the rounded
 * corners.
 */
const useStyles = themedStyles(({ background }) => ({
  card: { flexGrow: 1, width: WIDTH, borderRadius: 12, backgroundColor: background.white, ...shadows.card },
  picture: { overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  texts: { flexGrow: 1, gap: 4, padding: 12 },
  place: { flexGrow: 1, flexDirection: 'row', gap: 4 },
  pin: { marginTop: 3 },
  address: { flex: 1 },
}));
