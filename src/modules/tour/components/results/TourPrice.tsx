import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ProductPriceView } from '@/common/components/UI/priceBars/ProductPriceView';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourDiscount } from '../../models/TourDiscount';

type Props = { minPrice: number; discount?: TourDiscount; isMember?: boolean };

const currency = 'THB';

/** The price row of a tour's card. */
export function TourPrice({ minPrice, discount, isMember }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const type = isMember ? 'active' : 'inactive';
  if (!minPrice)
    return (
      <Text weight="bold" right style={styles.onRequest}>
        {t('tour.price.inquiry')}
      </Text>
    );
  if (!discount?.discountPrice)
    return <ProductPriceView type={type} dataPrice={{ sellingPrice: minPrice, currency }} />;
  return (
    <ProductPriceView
      type={type}
      dataPrice={{ sellingPrice: discount.salePrice ?? minPrice, fullPrice: discount.normalPrice, currency }}
      dataPromotion={{ price: discount.discountPrice, currency, text: ' ' }}
      containerPriceStyle={styles.wide}
    />
  );
}

const useStyles = themedStyles(({ typography }) => ({
  onRequest: { marginVertical: 4, fontSize: FontManager.small, color: typography.textButton },
  wide: { flex: 2 },
}));
