import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { Coupon } from '../../models/Coupon';
import { NoCoupons } from './NoCoupons';

type Props = { coupons: readonly Coupon[]; renderCoupon: (coupon: Coupon) => ReactNode; isLoading: boolean };

/** The cards of a list. That there are none is said only once it is known. */
export function CouponCards({ coupons, renderCoupon, isLoading }: Props) {
  if (coupons.length === 0) return isLoading ? null : <NoCoupons />;
  return (
    <View style={styles.cards}>
      {coupons.map((coupon) => (
        <Fragment key={`${coupon.id} ${coupon.code} ${coupon.status}`}>{renderCoupon(coupon)}</Fragment>
      ))}
    </View>
  );
}

// In a browser the refresh button stands above the first card.
const styles = StyleSheet.create({
  cards: { gap: 16, paddingTop: Platform.OS === 'web' ? 6 : 16, paddingHorizontal: 16 },
});
