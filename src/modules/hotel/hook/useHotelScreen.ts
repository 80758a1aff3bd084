import { useRoute } from '@react-navigation/native';
import { useStores } from '@/common/functions/hook/useStores';
import type { HotelScreenProps } from '../routes';

export const useHotelParams = () => useRoute<HotelScreenProps<'HotelContent_Tab'>['route']>().params;

/** The stores of the hotel that the present route names. For an `observer`: they are made after the first drawing. */
export function useHotelScreen() {
  const { hotelId } = useHotelParams();
  return useStores().HotelRootStore.HotelContentMapStore.ScreenState(hotelId);
}
