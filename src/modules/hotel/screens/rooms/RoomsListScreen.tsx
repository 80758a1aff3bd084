import { useIsFocused } from '@react-navigation/native';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useStores } from '@/common/functions/hook/useStores';
import { HotelInformationBar } from '../../components/HotelInformationBar';
import { FilterRoom } from '../../components/rooms/FilterRoom';
import { ModalAll } from '../../components/rooms/ModalAll';
import { RoomList } from '../../components/rooms/RoomList';
import { useHotelParams, useHotelScreen } from '../../hook/useHotelScreen';
import { useReady } from '../../hook/useReady';
import { useShareHotelWith } from '../../hook/useShareHotelWith';

const HEADER = { zIndex: 1, ...shadows.card };

/** The rooms and rates of the hotel whose page lies beneath. That page has asked for them. */
export const RoomsListScreen = observer(function RoomsListScreen() {
  const { RoomsListStore: rooms, RoomsListUIStore, HotelRoomListSearchUiStore } = useHotelScreen();
  const { title } = useHotelParams();
  const { isReady } = useReady();
  const isFocused = useIsFocused(); // the same hotel may be open twice, with one set of sheets
  const { hotelInfo } = rooms.roomList;
  const onShare = useShareHotelWith(rooms.criteria, hotelInfo.hotelName ? hotelInfo : { hotelName: title }, title);
  useEffect(() => RoomsListUIStore.leave, [RoomsListUIStore]);
  // A guest who signs in gets other prices, and so another order.
  const { AuthStore } = useStores();
  useEffect(
    () => reaction(() => AuthStore.isAuthenticated, RoomsListUIStore.onUpdatefilterId, { fireImmediately: true }),
    [AuthStore, RoomsListUIStore],
  );
  const isLoading = rooms.status === 'pending' || !isReady;
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <View style={HEADER}>
        <HotelInformationBar onShare={onShare} storeSearch={HotelRoomListSearchUiStore} />
        <FilterRoom isLoading={isLoading} />
      </View>
      <RoomList isLoading={isLoading} />
      {isReady && isFocused && <ModalAll />}
    </SafeAreaWrapperContent>
  );
});
