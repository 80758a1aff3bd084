import type { StyleProp, ViewStyle } from 'react-native';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import { Amounts } from '../models/Amounts';

type Props = {
  amounts?: Amounts;
  currency: string;
  isMember: boolean;
  /** A guest has pressed the tag. */
  onLogin: () => void;
  containerPriceStyle?: StyleProp<ViewStyle>;
};

/** The foot of a card: what it costs this traveller, and the tag that tells of the member price. */
export function ActivityPrice({ amounts = new Amounts(), currency, isMember, onLogin, containerPriceStyle }: Props) {
  const promotion = amounts.promotionPrice(isMember);
  return (
    <ProductPriceView
      type={isMember ? 'active' : 'inactive'}
      dataPrice={{ sellingPrice: amounts.sellingPrice(isMember), fullPrice: amounts.sellingDashPrice, currency }}
      dataPromotion={promotion ? { price: promotion, currency } : undefined}
      onPress={isMember ? undefined : onLogin}
      containerPriceStyle={containerPriceStyle}
    />
  );
}
