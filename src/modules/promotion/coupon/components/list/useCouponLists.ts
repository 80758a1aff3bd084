import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { onMemberChange } from '@/core/state/onMemberChange';

/** Loads all coupons for a screen that opens, and again for each member who comes or goes. */
export function useCouponLists(): void {
  const stores = useStores();
  useEffect(() => {
    const { CouponUIStore: store } = stores.AccountProfileStore;
    const load = () => void store.setupCoupons();
    store.clear();
    load();
    // Once the change is through: the store empties itself on the same signal.
    return onMemberChange(stores, () => void Promise.resolve().then(load));
  }, [stores]);
}
