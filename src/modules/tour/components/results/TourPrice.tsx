/*
 * Chooses one of three forms for a card's price: an inquiry text, a single price, or a saving tag
 * beside the old and new prices. The checks run in that order, so a tour without a price shows the
 * text even if it has a discount.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourDiscount } from '../../models/TourDiscount';
import { SavingTag } from '../SavingTag';

type Props = { minPrice: number; discount?: TourDiscount; isMember?: boolean };

const currency = 'THB';

/** The price row of a tour's card. */
export function TourPrice({ minPrice, discount, isMember }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // A price of 0 counts as no price, not as free.
  if (!minPrice)
    return (
      <Text weight="bold" right style={styles.onRequest}>
        {t('tour.price.inquiry')}
      </Text>
    );
  if (!discount?.discountPrice) return <ProductPriceView dataPrice={{ sellingPrice: minPrice, currency }} />;
  // Without a sale price the least price is the one to pay. A normal price of 9900, a sale price
  // of 8900 and a discount of 1000 give a tag of 1000 beside 9900 and 8900.
  const { salePrice: sellingPrice = minPrice, normalPrice: fullPrice, discountPrice } = discount;
  return (
    <View style={styles.row}>
      {/* The tag is always whole: on a narrow phone the two prices stand one above the other. */}
      <View>
        <SavingTag amount={discountPrice} currency={currency} isMember={isMember} />
      </View>
      <ProductPriceView dataPrice={{ sellingPrice, fullPrice, currency }} style={styles.prices} />
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  prices: { flex: 1 },
  onRequest: { marginVertical: 4, fontSize: FontManager.small, color: typography.textButton },
}));
