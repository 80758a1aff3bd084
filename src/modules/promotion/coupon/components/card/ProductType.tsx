/*
 * Shows one picture for each product of a coupon, followed by their names or, for a longer list,
 * one collective title. Pictures and names both come from `CouponProductLookup` by product id.
 */
import { StyleSheet } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CouponType } from '../../models/Coupon';
import { CouponProductLookup } from '../CouponProductLookup';

type Props = { product: readonly CouponType[]; available: boolean };

/**
 * Two products are named, as in "Flights, Hotels"; from three on the collective title stands for
 * them.
 */
const MOST_NAMED = 2;

/** The products that a coupon is for: their pictures, overlapping, and their names. */
export function ProductType({ product, available }: Props) {
  const { t } = useTranslation();
  // An unknown id has an empty title, and dropping it keeps a stray comma out of the joined names.
  // The limit below still counts the products themselves, not these titles.
  const titles = product.map(({ id }) => CouponProductLookup.getTitleModule(id)).filter(Boolean);
  if (product.length === 0) return null;
  return (
    <Row style={styles.row}>
      {product.map(({ id }) => (
        <SVGBase key={id} xml={CouponProductLookup.getIconModule(id)} width={24} height={24} style={styles.picture} />
      ))}
      <TextStyled
        weight="semibold"
        size="extraSmall"
        numberOfLines={1}
        color={available ? 'textPrimary' : 'textDisable'}
        style={styles.titles}
      >
        {product.length > MOST_NAMED ? t('coupon.all.title') : titles.join(', ')}
      </TextStyled>
    </Row>
  );
}

/**
 * Each picture is 24 wide and gives back 4, so the next starts 20 further on. The names' margin of
 * 8 makes up for the last -4 and leaves a gap of 4.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, alignItems: 'center' },
  picture: { flexShrink: 0, marginRight: -4 },
  titles: { flexShrink: 1, marginLeft: 8 },
});
