import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { UnseenTitle } from '@/common/components/Base/UnseenTitle';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MyCoupon } from '../components/list/MyCoupon';
import { NewCoupon } from '../components/list/NewCoupon';
import { useCouponLists } from '../components/list/useCouponLists';

/** The deals tab: the coupons on offer, and the member's own. */
export function DealMainScreen() {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  useCouponLists();
  // A tab never closes, not even when the app ends: the offers count as seen when the traveller turns away.
  useFocusEffect(useCallback(() => () => store.saveSeenCoupons(), [store]));
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <UnseenTitle text={t('tabbar.deal')} />
      <NewTabView>
        <NewCoupon key="new" tabtitle={t('my.coupon.new.coupon.header')} />
        <MyCoupon key="mine" tabtitle={t('my.coupon.my.coupon.header')} />
      </NewTabView>
    </SafeAreaWrapperContent>
  );
}
