/*
 * Renders one coupon as a scrolling page, with a stamp card above pairs of title and text. The
 * coupon comes from the store and not from route params, so it has to be set there before the page
 * is of use.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { useStores } from '@/common/functions/hook/useStores';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { CouponFact } from '../components/card/CouponFact';
import { CouponStampCard } from '../components/card/CouponStampCard';

/** A coupon on offer as a page of its own. */
export const NewCouponDetail = observer(function NewCouponDetail() {
  const { newCouponDetail: coupon } = useStores().AccountProfileStore.CouponUIStore;
  const { t } = useTranslation();
  // Both limits are amounts of money, so they take this unit even when the coupon itself is a
  // percentage.
  const unit = t('my.coupon.badge.unit');
  // A maximum of 0 means no limit, so its line is left out.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CouponStampCard coupon={coupon} mode="able_to_keep" />
      <CouponFact title={t('my.coupon.minimun.spend.title')} text={`${coupon.minimumSpending} ${unit}`} />
      {coupon.maximumDiscount !== 0 && (
        <CouponFact title={t('my.coupon.maximum.discount.title')} text={`${coupon.maximumDiscount} ${unit}`} />
      )}
      <CouponFact title={t('my.coupon.valid.until.title')} text={TextFormatUtil.dateTimeFormat4(coupon.expiredAt)} />
      <CouponFact title={t('my.coupon.description.title')} text={coupon.description} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 } });
