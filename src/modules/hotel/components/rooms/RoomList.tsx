/*
 * Lists the rooms from RoomsListStore as cards and covers the states without any: loading, failed
 * and empty. Pulling down and retrying both go through refreshChange. The list also owns the
 * bottom inset that its cards share.
 */
import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CONTENT_INSET } from '../../hook/useDropdown';
import { useHotelScreen } from '../../hook/useHotelScreen';
import { RoomCard } from './RoomCard';
import { RoomListEmpty } from './RoomListEmpty';
import { SkeletonList } from './SkeletonList';

export const RoomList = observer(function RoomList({ isLoading }: { isLoading: boolean }) {
  const { RoomsListStore: rooms } = useHotelScreen();
  // Only this status turns the spinner; a first load arrives through isLoading and shows the
  // skeleton instead.
  const isRefreshing = rooms.status === 'pendingRefreshChange';
  // Starts at CONTENT_INSET and goes to each card. The footer follows it in an animated style, so
  // a change moves the end of the list without a React render.
  const inset = useSharedValue(CONTENT_INSET);
  const spacer = useAnimatedStyle(() => ({ height: inset.value }));
  // A pull during a running refresh is dropped, so one gesture cannot start a second request.
  const refresh = () => {
    if (!isRefreshing) void rooms.refreshChange();
  };
  // Passing an empty list while loading hides rooms from an earlier search and makes FlatList show
  // the skeleton.
  return (
    <FlatList
      data={isLoading ? [] : rooms.roomList.roomDetails}
      keyExtractor={({ roomIdRef }) => roomIdRef}
      renderItem={({ item, index }) => <RoomCard room={item} no={index} contentInsetBottomValue={inset} />}
      ListEmptyComponent={isLoading ? <SkeletonList /> : <NoRooms />}
      ListFooterComponent={<Animated.View style={spacer} />}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} progressViewOffset={0} />}
      initialNumToRender={3}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
});

/**
 * Tells a failed load, which offers a retry, from a search that succeeded and found nothing.
 */
const NoRooms = observer(function NoRooms() {
  const { RoomsListStore: rooms } = useHotelScreen();
  const { t } = useTranslation();
  if (!rooms.hasFailed) return <RoomListEmpty />;
  return <LoadFailed title={t('hotel.failed.rooms')} onRetry={() => void rooms.refreshChange()} />;
});

const styles = StyleSheet.create({ content: { gap: 16, padding: MAIN_PADDINGHORIZONTAL } });
