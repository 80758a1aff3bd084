/*
 * Draws an icon and a translated sentence with the number that the store counts for this product
 * and price. It keeps no state of its own and observes the store, so the number follows the
 * member's coupons.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CouponUIStore } from '../../stores/CouponUIStore';

/**
 * Both the product and the price decide the count: in the store's tests one held coupon counts at
 * 2000 for product 2, but not at 1999.
 */
type Props = { dataStore: CouponUIStore; productID: number; price: number };

/** Says how many of the member's coupons fit an order. */
export const CouponAvailabilityBar = observer(function CouponAvailabilityBar({ dataStore, productID, price }: Props) {
  const { t } = useTranslation();
  return (
    <Row style={styles.bar}>
      <SVGBase xml={ImageManager.v2.icon24.Infomation_24px} />
      <TextStyled size="extraSmall" style={styles.text}>
        {t('coupon.can.be.used', { value: dataStore.getCouponAvailability(productID, price) })}
      </TextStyled>
    </Row>
  );
});

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: ColorManager.neutral5,
  },
  text: { flex: 1 },
});
