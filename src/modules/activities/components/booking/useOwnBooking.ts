import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';

/** The booking that a screen opened with. It comes back with the screen after another one was opened over it. */
export function useOwnBooking() {
  const { bookingStore } = useStores().ActivitiesRootStore;
  const [own] = useState(bookingStore.party);
  useFocusEffect(
    useCallback(() => {
      bookingStore.party = own;
    }, [bookingStore, own]),
  );
  return own;
}
