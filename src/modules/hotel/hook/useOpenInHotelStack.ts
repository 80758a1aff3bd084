import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { MainStack } from '@/core/navigation/MainStack';
import type { HotelParams } from '../routes';

/** Opens a screen of the hotel stack over this page, also over the hotel's page that a booking opens outside that stack. */
export function useOpenInHotelStack() {
  const navigation = useNavigation();
  const isOutside = useRoute().name === MainStack.HotelBookingHotelInfo;
  return useCallback(
    <Screen extends keyof HotelParams>(screen: Screen, params?: HotelParams[Screen]) =>
      navigation.dispatch(
        isOutside
          ? StackActions.push(MainStack.HotelStack, { screen, params })
          : CommonActions.navigate(screen, params),
      ),
    [navigation, isOutside],
  );
}
