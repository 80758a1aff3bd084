/*
 * Puts the product pictures and names in a row with a badge for a coupon of limited number.
 * `available` changes only the colours, never what is shown.
 */
import { StyleSheet } from 'react-native';
import { Badge } from '@/common/components/Base/Badge';
import { Row } from '@/common/components/Base/layout/Row';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Coupon } from '../../models/Coupon';
import { ProductType } from './ProductType';

type Props = { coupon: Coupon; available: boolean };

/** What a coupon is for, and whether there are only so many. */
export function CouponProducts({ coupon, available }: Props) {
  const { t } = useTranslation();
  return (
    <Row style={styles.row}>
      <ProductType product={coupon.type} available={available} />
      {coupon.isLimitNumberActivate && (
        <Badge value={t('my.coupon.badge.limited')} mode={available ? 'subtraction' : 'disabled'} />
      )}
    </Row>
  );
}

/**
 * The row wraps, so on a narrow card the badge moves below the names, 4 apart, instead of
 * squeezing them.
 */
const styles = StyleSheet.create({ row: { flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 } });
