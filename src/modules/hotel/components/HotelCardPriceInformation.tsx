import { StyleSheet } from 'react-native';
import { PriceBar } from '@/common/components/UI/priceBars/PriceBar';
import { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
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
  /** What costs so much. */
  subject: string;
};

/** Asks a guest to sign in, and comes back to the hotel screen that is open. */
export const signInForMemberPrice = (): void => signInAndReturn(MainStack.HotelStack);

/** The price of a hotel or a rate, with what it covers and what can be saved on it. A red tag is a button. */
export function HotelCardPriceInformation(props: Props) {
  const { typePrice, price, isLogin, isAvailability, isIncludeTags, currency, subject, ...amounts } = props;
  const { t } = useTranslation();
  const { priceInfo } = usePriceInfo({ ...amounts, isAuthenticated: isLogin, sellingPrice: Math.max(price, 0) });
  const { sellingPrice, strikethroughPrice: fullPrice, promotionPrice, typePriceTag } = priceInfo;
  const textPerUnit = HotelPriceManager.textUnit(typePrice);
  const taxKey = isIncludeTags ? 'hotel.price.include.taxes.and.fees' : 'hotel.price.does.not.include.taxes.and.fees';
  const isDetail = Translations.exists(taxKey);
  const offer = typePriceTag === 'green' ? 'active' : 'inactive';
  const text = t(`common.promotion.tag.${offer}`, { context: 'hotel' });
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
      dataPromotion={promotionPrice ? { price: promotionPrice, currency, text, subject } : undefined}
      textDisable={t('hotel.price.soldout')}
      onPress={typePriceTag === 'red' ? signInForMemberPrice : undefined}
      containerPriceStyle={styles.price}
    />
  );
}

const styles = StyleSheet.create({ price: { flexGrow: 1.4 } });
