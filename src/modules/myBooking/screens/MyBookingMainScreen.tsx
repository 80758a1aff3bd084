/*
 * Draws the bookings tab: a loading view until the first load has ended, then the status tabs, a
 * button that leads to the search, and the sorting dialog. Gaining focus starts the store's load;
 * later loads do not bring the loading view back, since it depends on initialLoading alone. The
 * page is worked out at render from the store's choice and the menu configuration, and the same
 * number goes to the tabs and the dialog, so the dialog sorts the list on show.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { TABBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { ModalSort } from '../components/list/ModalSort';
import { MyBookingStatusTabs } from '../components/list/MyBookingStatusTabs';
import { statusNumbers, statusTabs } from '../models/statusTabs';

/**
 * Reads the configuration at the press, not at render, so the entry as it stands at that moment
 * decides. A press does nothing when it is hidden or disabled.
 */
function openSearch(): void {
  const { visible, disable } = AppMenuConfigManager.get('mybooking.retrieve');
  if (visible && !disable) DeeplinkManager.navigation.navigate(MainStack.RetrieveBooking);
}

export const MyBookingMainScreen = observer(function MyBookingMainScreen() {
  const store = useStores().MyBookingRootStore.myBookingUIStore;
  const { t } = useTranslation();
  // Every payment leads here, and so does the way back from a booking: it may have been paid or cancelled meanwhile.
  useFocusEffect(useCallback(() => void store.init(), [store]));

  if (store.initialLoading) return <Loading />;
  const pages = statusNumbers.filter((page) => AppMenuConfigManager.get(statusTabs[page].key).visible);
  // The stored page may be unset or switched off by now. With pages 1, 2 and 4 shown, a stored 4
  // stays, while 3 or undefined gives 1; with none shown it is 0. The operator must be ??, because
  // 0 is a valid page.
  const page = pages.find((shown) => shown === store.page) ?? pages[0] ?? 0;
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <MyBookingStatusTabs
        pages={pages}
        page={page}
        onTurn={(next) => {
          store.page = next;
        }}
      />
      <FixBottomView style={styles.aboveTabBar} wrapperStyle={styles.actions}>
        <Button
          type="outline"
          size="large"
          icon={ImageManager.v2.icon24.retrieve_24px}
          iconsize={24}
          text={t('retrieve.booking.button.title')}
          onPress={openSearch}
        />
      </FixBottomView>
      <ModalSort visible={store.openSortingModal} page={page} onClose={() => store.setSortingModalState(false)} />
    </SafeAreaWrapperContent>
  );
});

const styles = StyleSheet.create({
  aboveTabBar: { marginBottom: TABBAR_HEIGHT },
  actions: { paddingTop: 8, paddingBottom: 12 },
});
