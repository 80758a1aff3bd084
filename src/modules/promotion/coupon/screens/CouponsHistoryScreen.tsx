/*
 * Puts two of the store's lists into tabs, with the same product filter and the same card for
 * both. The screen starts no load: it shows what the store holds and follows it when that changes.
 */
import { observer } from 'mobx-react-lite';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CouponComponent } from '../components/card/CouponComponent';
import { CouponFilterConfig } from '../components/list/CouponFilterConfig';
import { CouponList } from '../components/list/CouponList';
import type { Coupon } from '../models/Coupon';

/**
 * Serves both tabs, and stands outside the component so that it stays the same function from
 * render to render. It passes no press handlers to the card.
 */
const stamped = (coupon: Coupon) => <CouponComponent renderStatus data={coupon} />;

/** The member's coupons that have run out or were used. */
export const CouponsHistoryScreen = observer(function CouponsHistoryScreen() {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // Both lists get the same filter, so a change to it shows in both tabs.
  const { historyFilter } = CouponFilterConfig;
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <NewTabView>
        <TabPage key="Invalid" tabtitle={t('coupon.history.invalid.header')}>
          <CouponList coupons={store.getInvalidCoupon} filterList={historyFilter} renderCoupon={stamped} />
        </TabPage>
        <TabPage key="Used" tabtitle={t('coupon.history.used.header')}>
          <CouponList coupons={store.getUsedCoupon} filterList={historyFilter} renderCoupon={stamped} />
        </TabPage>
      </NewTabView>
    </SafeAreaWrapperContent>
  );
});
