import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/common/functions/hook/useStores';

/** Before the add-ons the price is that of the car alone: also after a step back, and after a sign-in. Call it in an observer. */
export function useCarAlone(): void {
  const { CarRootStore, AuthStore } = useStores();
  const { isAuthenticated } = AuthStore;
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: members have another price
    useCallback(() => {
      CarRootStore.CarAddOnUIStore.clearState();
      CarRootStore.CarDetailUIStore.setInit();
    }, [CarRootStore, isAuthenticated]),
  );
}
