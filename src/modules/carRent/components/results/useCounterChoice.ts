import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/common/functions/hook/useStores';

/** The labels of the step indicator when the car is returned at another place. */
export const counterSteps = ['carRental.car.filter2', 'car.rental.PickUp', 'car.rental.DropOff'];

/** The selection, for a screen that chooses. A choice counts only while that screen is in front. */
export function useCounterChoice() {
  const { CarSelectedUIStore } = useStores().CarRootStore;
  useFocusEffect(useCallback(() => () => CarSelectedUIStore.leave(), [CarSelectedUIStore]));
  return CarSelectedUIStore;
}
