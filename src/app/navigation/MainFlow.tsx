/*
 * Puts the main navigator on the screen together with the dialogs, notices and pop-ups that may
 * cover it. They are mounted once, beside the navigator and not inside one of its screens, so they
 * outlast a change of screen. What they show comes from the stores and from the campaign hook, and
 * the component observes the stores to render again when these change. A stack with a single
 * screen wraps the whole.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { createStack } from '@/common/functions/createStack';
import { useStores } from '@/common/functions/hook/useStores';
import { later, once } from '@/common/functions/later';
import { NotificationQueue } from '@/modules/notification/components/NotificationQueue';
import { TaxInvoicePicker } from '@/modules/payment/taxInvoice/TaxInvoicePicker';
import { AdsPopupModal } from '@/modules/promotion/ads/AdsPopupModal';
import { ModalCampaign } from '@/modules/promotion/campaign/ModalCampaign';
import { CenterModalHost } from '../overlays/CenterModalHost';
import { FromBottomModalHost } from '../overlays/FromBottomModalHost';
import { FromTopModalHost } from '../overlays/FromTopModalHost';
import { ImageSlideModalHost } from '../overlays/ImageSlideModalHost';
import { lateScreens } from './lateScreens';
import { MainNavigator } from './MainNavigator';
import { useCampaign } from './useCampaign';

/**
 * Created once for the module; a new stack on each render would mount all the screens again.
 */
const Stack = createStack();

/** Only a flight that is being booked has an amount. */
const FlightTotalAmountSheet = later(
  once(async () => (await lateScreens.flight()).FlightTotalAmountSheet),
  () => null,
);

/** The main screens, and everything that may appear over any of them. */
const MainFlowScreen = observer(function MainFlowScreen() {
  const { AppStore, FlightRootStore } = useStores();
  const { CartStore } = FlightRootStore;
  const campaign = useCampaign();
  // The amount sheet is mounted only while the cart has a reservation; `visible` then decides
  // whether it shows.
  return (
    <View style={styles.screen}>
      <CenterModalHost />
      <FromTopModalHost />
      <ImageSlideModalHost />
      <FromBottomModalHost />
      <NotificationQueue />
      <TaxInvoicePicker />
      {CartStore.reservation && (
        <FlightTotalAmountSheet
          visible={CartStore.visibleTotalAmount}
          cartStore={CartStore}
          onClose={() => {
            // The flag lives in the store, so closing the sheet here is seen by everything else
            // that reads it.
            CartStore.visibleTotalAmount = false;
          }}
        />
      )}
      {/* Otherwise Android makes this a view only while a dialog hides it, and takes the screens off the window. */}
      <View collapsable={false} style={styles.screen}>
        <MainNavigator />
      </View>
      <ModalCampaign visible={campaign.isShown} data={campaign.campaign} onClose={campaign.close} />
      <AdsPopupModal appStore={AppStore} />
    </View>
  );
});

export function MainFlow() {
  return (
    <Stack.Navigator
      initialRouteName="Main"
      screenOptions={{ presentation: 'card', contentStyle: { backgroundColor: 'transparent' } }}
    >
      <Stack.Screen name="Main" getComponent={() => MainFlowScreen} />
    </Stack.Navigator>
  );
}

/**
 * Both the outer view and the one around the navigator use this; each must fill its parent for the
 * screens to get the full height.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
