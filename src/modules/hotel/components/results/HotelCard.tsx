/*
 * Draws one result: pictures with a heart, the facts of the hotel and its price. The three parts
 * are pressed separately but lead to the same handler. From the hotel it also builds the entry
 * that the heart passes to the favourites store. The card reads no store itself, so the sign-in
 * state comes in as a prop and a change of it redraws the price.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { WrapCardHotel } from '@/common/components/Base/layout/StyledBoxes';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { fingersOnly, Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { UnseenText } from '@/common/components/Base/UnseenText';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { TagKudora } from '@/modules/loyalty/points/components/TagKudora';
import type { HotelFavEntry } from '../../models/favourites/HotelData';
import { priceToPay } from '../../models/priceInfo';
import type { ModelHotel } from '../../models/results/ModelHotel';
import { HotelCardPriceInformation } from '../HotelCardPriceInformation';
import { HotelStarRating } from '../HotelStarRating';
import { MargettingTag } from '../MargettingTag';
import { Reviews } from '../Reviews';
import { TagRecommend } from '../TagRecommend';
import { HotelCardSwiperImages } from './HotelCardSwiperImages';

/**
 * The card is memoised, so onPress has to stay the same function between renders, and a changed
 * hotel has to arrive as a new object. A hotel altered in place would not be drawn again.
 */
type Props = { hotel: ModelHotel; isAuthenticated: boolean; onPress: (hotel: ModelHotel) => void };

/** A hotel of the result list. */
export const HotelCard = memo(function HotelCard({ hotel, isAuthenticated, onPress }: Props) {
  const { t } = useTranslation();
  const { complete } = useTheme().color.icon;
  // The review key falls back to a string because t is given one; the review block itself is left
  // out when the rating is missing or 0.
  const { hotelId, searchId, hotelName, regionName, ratingReview, ratingReviewKey = '', strikethroughPrice } = hotel;
  // The price texts and the favourite take this symbol, whereas TagKudora is given the currency as
  // the hotel holds it.
  const currencySymbol = CurrencyManager.getSymbol(hotel.currency);
  // The price for this traveller: with a selling price of 3000 and a member price of 2700, a
  // member gets 2700 and a guest 3000. It goes into the favourite and the unseen text.
  // HotelCardPriceInformation gets the separate prices and the sign-in state instead, so this
  // result must not be passed there as its price.
  const sellingPrice = priceToPay(hotel, isAuthenticated);
  const open = () => onPress(hotel);
  // The entry carries what is needed to list the hotel among the favourites without this result.
  // Its image is the first picture, or undefined for a hotel that has none.
  const favourite: HotelFavEntry = {
    searchId,
    checkIn: hotel.checkIn,
    hotelId,
    hotelName,
    regionName,
    currencySymbol,
    strikethroughPrice,
    image: hotel.images[0]?.imageUrl,
    icon: '',
    star: hotel.ratingStar,
    sellingPrice,
  };
  // The optional parts are tested as booleans: a rating of 0 would otherwise be rendered as a bare
  // number inside a view, which React Native does not allow. Tag codes serve as keys, so they must
  // differ within one hotel.
  return (
    <WrapCardHotel testID="hotel" style={styles.card}>
      {/* A list may use the card again for another hotel, whose pictures start at the first. */}
      <HotelCardSwiperImages key={hotelId} images={hotel.images} hotelFavData={favourite} onPress={open} />
      <Touchable activeOpacity={0.8} onPress={open} style={styles.facts}>
        <View style={styles.head}>
          <View style={styles.grow}>
            <TextStyled testID="hotel-name" weight="bold" size="small">
              {hotelName}
            </TextStyled>
            <HotelStarRating rating={hotel.ratingStar} />
          </View>
          {!!ratingReview && <Reviews score={String(ratingReview)} scoreKey={t(ratingReviewKey)} />}
        </View>
        <UnseenText>
          {hotel.isAvailability ? priceText(sellingPrice, currencySymbol) : t('hotel.price.soldout')}
        </UnseenText>
        <View style={styles.line}>
          <SVGBase xml={ImageManager.v2.icon16.Location_Fill_16px} width={16} height={16} color="#279BF2" />
          <TextStyled color="textBody" style={styles.grow}>
            {regionName}
          </TextStyled>
        </View>
        {hotel.isCancellation && (
          <View style={styles.line}>
            <SVGBase xml={ImageManager.v2.icon16.Check_Fill_16px} width={18} height={18} color={complete} />
            <TextStyled weight="semibold" color="textComplete">
              {t('hotel.tag.cancellation.free')}
            </TextStyled>
          </View>
        )}
        <TagKudora
          isAuthenticated={isAuthenticated}
          maxKudoraDiscount={hotel.maxKudoraDiscount}
          currency={hotel.currency}
          style={styles.points}
        />
        {hotel.isRecommend && <TagRecommend />}
        {hotel.tags.map(({ tagCode }) => (
          <MargettingTag key={tagCode} text={tagCode} />
        ))}
      </Touchable>
      <Pressable {...fingersOnly} testID="hotel-price" onPress={open} style={styles.price}>
        <HairlineDivider />
        <HotelCardPriceInformation
          typePrice={hotel.typePrice}
          price={hotel.sellingPrice}
          discount={hotel.discount}
          memberPrice={hotel.memberPrice}
          strikethroughPrice={strikethroughPrice}
          isLogin={isAuthenticated}
          isAvailability={hotel.isAvailability}
          isIncludeTags={hotel.isIncludeTags}
          currency={currencySymbol}
          subject={hotelName}
        />
      </Pressable>
    </WrapCardHotel>
  );
});

/**
 * The growing column beside the reviews takes the width that is left, so a long hotel name wraps
 * instead of pushing the score off the card.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 16, marginHorizontal: MAIN_PADDINGHORIZONTAL },
  facts: { gap: 6, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  grow: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  points: { marginTop: 0 },
  price: { gap: 8, paddingHorizontal: 12, paddingBottom: 10 },
});
