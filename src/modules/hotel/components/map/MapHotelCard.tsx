/*
 * Draws one card of the strip over the map: picture, name, stars and price. The strip sets the
 * width, and a press hands the whole hotel back. Prices come from shownPrices, as on the markers,
 * so card and marker show the same amount for the same traveller.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CompactStarRating } from '@/common/components/Base/CompactStarRating';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ImageError } from '@/common/components/UI/gallery/ImageError';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { useStores } from '@/common/functions/hook/useStores';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import { shownPrices } from './shownPrices';

type Props = { hotel: ModelItemHotelSuggest; width: number; onPress: (hotel: ModelItemHotelSuggest) => void };

/** A hotel in the strip over the map. */
export const MapHotelCard = observer(function MapHotelCard({ hotel, width, onPress }: Props) {
  // The sign-in state is read while rendering, so the observer draws the card again with the other
  // price when the traveller signs in or out.
  const { sellingRate, strikethroughPrice } = shownPrices(hotel, useStores().AuthStore.isAuthenticated);
  const styles = useStyles();
  // The old price appears when it is above 0. The comparison yields a boolean, as a bare 0 would
  // be rendered as text outside a text element.
  return (
    <Touchable testID="map-hotel" activeOpacity={0.8} onPress={() => onPress(hotel)} style={[styles.card, { width }]}>
      <View style={styles.picture}>
        <View style={StyleSheet.absoluteFill}>
          <ImageError uri={hotel.imageUrl} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text weight="semibold">{hotel.hotelName}</Text>
        <CompactStarRating reting={hotel.star} />
        <View style={styles.prices}>
          {strikethroughPrice > 0 && (
            <TextStyled weight="semibold" size="extraSmall" color="textPlaceholder" strikethrough>
              {` ( ${priceText(strikethroughPrice, hotel.currency)} ) `}
            </TextStyled>
          )}
          <TextStyled weight="bold" size="header" color="textTextLink">
            {priceText(sellingRate, hotel.currency)}
          </TextStyled>
        </View>
      </View>
    </Touchable>
  );
});

/**
 * The right margin of 16 is part of the distance between cards that MapHotelStrip calculates with,
 * so the two must change together. The picture clips its own left corners, which leaves the shadow
 * of the card uncut.
 */
const useStyles = themedStyles(({ background }) => ({
  card: {
    flexDirection: 'row',
    minHeight: 128,
    marginRight: 16,
    borderRadius: 12,
    backgroundColor: background.white,
    ...shadows.card,
  },
  picture: { width: 120, overflow: 'hidden', borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  texts: { flex: 1, gap: 2, padding: 10 },
  prices: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
}));
