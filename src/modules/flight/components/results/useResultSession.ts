import { useEffect, useState } from 'react';
import { CM } from '@/common/components/Base/theme/CM';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { CustomerPromotionManager } from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { FilterCloneManager } from '../../managers/FilterCloneManager';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

/** What a result list starts as it opens and leaves behind as it closes. Only the departure list searches. */
export function useResultSession(leg: JourneyDirectionEnum): void {
  const { AuthStore, FlightRootStore } = useStores();
  useEffect(() => {
    const { CartStore: cart, FlightFilterUIStore: filter, FlightSearchResultUIStore: results } = FlightRootStore;
    const isDeparture = leg === JourneyDirectionEnum.DEPARTURE;
    void CustomerPromotionManager.init(AuthStore.token).catch(() => {}); // the cards do without
    filter.setCurrentResultType(leg);
    if (isDeparture) results.searchFlight();
    return () => {
      results.clear(leg);
      cart.clean(); // what was chosen from the list goes with it
      FilterCloneManager.instance.setClone(leg, []);
      if (isDeparture) filter.clearAllFilter();
    };
  }, [leg, AuthStore, FlightRootStore]);
}

/** Where the contact bubble closes to: out of the way at first, then beside the header's phone. */
export function useRestingPoint() {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), 2000);
    return () => clearTimeout(timer);
  }, []);
  const [{ width, height }] = useState(() => ({ width: CM.screenWidth(), height: CM.screenHeight() }));
  const margins = 2 * MAIN_PADDINGHORIZONTAL;
  return isSettled ? { x: width - (30 + margins), y: 0.15 * height } : { x: width - (65 + margins), y: 0.75 * height };
}
