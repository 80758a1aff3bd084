/*
 * Shows the list of the member's coupons on a page of its own and starts its load when the page
 * opens.
 */
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { MyCoupon } from '../components/list/MyCoupon';
import { useCouponLists } from '../components/list/useCouponLists';

/** The member's coupons, outside the deals tab. */
export function MainCouponScreen() {
  useCouponLists();
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <MyCoupon />
    </SafeAreaWrapperContent>
  );
}
