/*
 * Draws one saved hotel as a card with picture, name, region and prices. Pressing the card pushes
 * the detail route, and pressing the heart hands the same item to the favourites store. The item
 * holds what is drawn, so the card loads no hotel content itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Like } from '@/common/components/Base/Like';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { ImageError } from '@/common/components/UI/gallery/ImageError';
import { useStores } from '@/common/functions/hook/useStores';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { liveSearchId } from '../../managers/FavoriteManager';
import type { HotelFavEntry } from '../../models/favourites/HotelData';
import { Hotel, type HotelNavigation } from '../../routes';

/**
 * Asks for push alone, so a caller can pass a small object in place of the full navigation.
 */
type Props = {
  item: HotelFavEntry;
  navigation: Pick<HotelNavigation, 'push'>;
};

/** A favourite hotel. Its heart takes it out of the favourites. */
export const HotelFavCard = memo(function HotelFavCard({ item, navigation }: Props) {
  const { HotelFavUIStore: favourites } = useStores().HotelRootStore;
  const { hotelId, hotelName, currencySymbol = '', sellingPrice = 0 } = item;
  // Unlike the destructuring defaults above, which replace just undefined, ?? also turns null into
  // 0.
  const strikethroughPrice = item.strikethroughPrice ?? 0;
  // Rounds before formatting, so 999.5 becomes 1,000 behind the currency symbol.
  const price = (amount: number) => currencySymbol + NumberFormat.numberWithCommas(Math.round(amount), false);
  // liveSearchId is called on the press, not during render, so its answer belongs to the moment of
  // opening.
  const open = () => navigation.push(Hotel.Detail, { hotelId, searchId: liveSearchId(item), title: hotelName });
  // The old price shows when it is above both the selling price and 0: 1200 over 999.5 is struck
  // through, 900 over 900 is not, and 500 over 0 stands alone. The heart is a sibling of Card, not
  // its child, so pressing it does not also open the hotel.
  return (
    <View style={{ width: CM.getScreenWidthWithMainPadding() }}>
      <Card onPress={open} style={styles.card}>
        <View style={styles.picture}>
          <ImageError uri={item.image} />
        </View>
        <View style={styles.texts}>
          <TextStyled weight="bold" size="small" numberOfLines={1}>
            {hotelName}
          </TextStyled>
          <View style={styles.place}>
            <SVGBase xml={ImageManager.v2.icon16.Location_Fill_16px} width={16} height={16} color="#279BF2" />
            <TextStyled size="extraSmall" color="textPlaceholder" numberOfLines={3} style={styles.region}>
              {item.regionName}
            </TextStyled>
          </View>
          <View style={styles.prices}>
            {strikethroughPrice > Math.max(sellingPrice, 0) && (
              <TextStyled strikethrough size="extraSmall" color="textDisable">
                {price(strikethroughPrice)}
              </TextStyled>
            )}
            {sellingPrice > 0 && (
              <TextStyled weight="bold" size="header" color="textButton">
                {price(sellingPrice)}
              </TextStyled>
            )}
          </View>
        </View>
      </Card>
      <Like name={hotelName} isLike isSmall isFavCard onPress={() => void favourites.setDataHotelFav(item)} />
    </View>
  );
});

/**
 * Zero card padding lets the picture touch the edge, so the picture rounds its own left corners
 * and the texts bring their own padding. The flexing place row pushes the prices to the bottom.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginBottom: 12, padding: 0 },
  picture: { width: 100, height: 120, overflow: 'hidden', borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  texts: { flex: 1, padding: 8 },
  place: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  region: { flexShrink: 1 },
  prices: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 4 },
});
