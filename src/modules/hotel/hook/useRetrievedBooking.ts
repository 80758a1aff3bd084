import { useEffect, useEffectEvent } from 'react';
import { useBackInFront } from '@/common/functions/hook/useBackInFront';
import { useStores } from '@/common/functions/hook/useStores';

export type RetrieveParams = {
  orderIdRef?: string;
  contactLastName?: string;
  /** It was just paid: the hotel's answer is waited for. */
  isWaitingConfirm?: boolean;
  /** The opener has found it already. */
  doNotFetch?: boolean;
};

/** Keeps the route's booking in the store, which all booking views share. For an `observer`: gives the store's status for it. */
export function useRetrievedBooking({
  orderIdRef = '',
  contactLastName = '',
  isWaitingConfirm,
  doNotFetch,
}: RetrieveParams) {
  const { HotelRetrieveBookingUIStore: store } = useStores().HotelRootStore;
  const open = useEffectEvent((waits?: boolean) => {
    const isHeld = store.store.isReady && store.isAbout(orderIdRef, contactLastName);
    if (!doNotFetch && (waits || !isHeld)) void store.fetchRetrieveBooking(orderIdRef, contactLastName, waits);
  });
  useEffect(() => {
    open(isWaitingConfirm);
    return () => {
      if (store.isAbout(orderIdRef, contactLastName)) store.clear();
    };
  }, [store, orderIdRef, contactLastName, isWaitingConfirm]);

  // A view that lay above this one may have replaced the booking, or cleared it as it closed.
  useBackInFront(() => {
    if (!store.isAbout(orderIdRef, contactLastName)) return store.fetchRetrieveBooking(orderIdRef, contactLastName);
  });

  return store.isAbout(orderIdRef, contactLastName) ? store.status : 'idle';
}
