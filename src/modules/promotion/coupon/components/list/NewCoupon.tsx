/*
 * Lists the offers and opens a detail sheet over them, both driven by the shared coupon store. A
 * card collects its coupon by code, or opens the sheet by setting the selected coupon and a flag.
 * The sheet's button closes it first and hands the coupon to the store after a delay.
 */
import { observer } from 'mobx-react-lite';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { CouponComponent } from '../card/CouponComponent';
import { CouponDetailModal } from '../card/CouponDetailModal';
import { CouponList } from './CouponList';

/** The sheet takes so long to go; the busy overlay comes after it. */
const SHEET_CLOSING = 600;

/** The coupons on offer. */
export const NewCoupon = observer(function NewCoupon(_tab: TabPageProps) {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { newCouponsID, selectedCoupon } = store;
  const close = () => {
    store.modelsNewCouponDetail = false;
  };
  return (
    <>
      <CouponList
        coupons={store.getNewCouponList}
        renderCoupon={(coupon) => (
          <CouponComponent
            data={coupon}
            isNewCoupon={newCouponsID.includes(coupon.id)}
            onPressGetCoupon={() => store.getCoupon(coupon.code)}
            onPressCoupon={() => {
              store.selectedCoupon = coupon;
              store.modelsNewCouponDetail = true;
            }}
          />
        )}
      />
      <CouponDetailModal
        visible={store.modelsNewCouponDetail}
        couponStore={store}
        onClose={close}
        onPress={() => {
          close();
          // Uses the coupon of the render that drew the button, so a selection that changes during
          // the 600 ms does not alter what is passed on.
          setTimeout(() => store.onPressModalButton(selectedCoupon), SHEET_CLOSING);
        }}
      />
    </>
  );
});
