import { StyleSheet } from 'react-native';
import { PriceBar } from '@/common/components/UI/priceBars/PriceBar';
import { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { usePriceInfo } from '../hook/usePriceInfo';
import { HotelPriceManager } from '../managers/HotelPriceManager';
import type { PricingOptions } from '../models/PricingOptions';

type Props = {
  typePrice: PricingOptions;
  /** What a guest pays. */
  price: number;
  discount?: number;
  memberPrice?: number;
  strikethroughPrice?: number;
  isLogin: boolean;
  isAvailability: boolean;
  isIncludeTags: boolean;
  /** The symbol. */
  currency: string;
};

/** Asks a guest to sign in, and comes back to the hotel screen that is open. */
export function signInForMemberPrice(): void {
  const { navigation } = DeeplinkManager;
  const callback = () => navigation.navigate(MainStack.HotelStack);
  navigation.navigate(MainStack.AuthStack, { screen: 'SigninScreen', params: { callback } });
}

/** The price of a hotel or a rate, with what it covers and what can be saved on it. A red tag is a button. */
export function HotelCardPriceInformation(props: Props) {
  const { typePrice, price, isLogin, isAvailability, isIncludeTags, currency, ...amounts } = props;
  const { t } = useTranslation();
  const { priceInfo } = usePriceInfo({ ...amounts, isAuthenticated: isLogin, sellingPrice: Math.max(price, 0) });
  const { sellingPrice, strikethroughPrice: fullPrice, promotionPrice, typePriceTag } = priceInfo;
  const textPerUnit = HotelPriceManager.textUnit(typePrice);
  const taxKey = isIncludeTags ? 'hotel.price.include.taxes.and.fees' : 'hotel.price.does.not.include.taxes.and.fees';
  const isDetail = Translations.exists(taxKey);
  const offer = typePriceTag === 'green' ? 'active' : 'inactive';
  const promotion = promotionPrice ? { price: promotionPrice, currency } : undefined;
  return (
    <PriceBar
      type={isAvailability ? offer : 'disable'}
      dataPrice={{
        sellingPrice,
        fullPrice,
        currency,
        textPerUnit,
        isPerUnit: !!textPerUnit,
        textDetail: t(taxKey),
        isDetail,
      }}
      dataPromotion={promotion && { ...promotion, text: t(`common.promotion.tag.${offer}`, { context: 'hotel' }) }}
      textDisable={t('hotel.price.soldout')}
      onPress={typePriceTag === 'red' ? signInForMemberPrice : undefined}
      containerPriceStyle={styles.price}
    />
  );
}

const styles = StyleSheet.create({ price: { flex: 1.4 } });
