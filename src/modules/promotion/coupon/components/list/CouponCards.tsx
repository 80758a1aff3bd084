import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Coupon } from '../../models/Coupon';
import { NoCoupons } from './NoCoupons';

type Props = { coupons: readonly Coupon[]; renderCoupon: (coupon: Coupon) => ReactNode };

/** The cards of a list. That there are none is said only once it is known. */
export const CouponCards = observer(function CouponCards({ coupons, renderCoupon }: Props) {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  if (coupons.length === 0) {
    if (store.isLoading) return null;
    const isUnknown = store.hasFailed && store.coupons.length === 0;
    return isUnknown ? <LoadFailed title={t('coupon.failed.title')} onRetry={() => store.refresh()} /> : <NoCoupons />;
  }
  return (
    <View style={styles.cards}>
      {coupons.map((coupon) => (
        <Fragment key={`${coupon.id} ${coupon.code} ${coupon.status}`}>{renderCoupon(coupon)}</Fragment>
      ))}
    </View>
  );
});

// In a browser the refresh button stands above the first card.
const styles = StyleSheet.create({
  cards: { gap: 16, paddingTop: Platform.OS === 'web' ? 6 : 16, paddingHorizontal: 16 },
});
