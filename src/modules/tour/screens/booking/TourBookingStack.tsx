/*
 * Joins the booking's main screen and its two forms into a stack of their own. The forms are
 * pushed over the main screen, which stays mounted beneath them and so keeps the booking's data.
 */
import { getNormalNavbar, getTransparentNavbar } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { type TourBookingParams, TourBookingRoute } from '../../routes';
import { ContractInfoScreen } from './ContractInfoScreen';
import { TourBookingMain } from './TourBookingMain';
import { TravelerDetailScreen } from './TravelerDetailScreen';

/**
 * Made once, outside the component: a navigator created during a render would be a new type each
 * time and lose its screens' state.
 */
const Stack = createStack<TourBookingParams>();

/** The booking's main screen, and the forms that open over it. */
export function TourBookingStack() {
  const { t } = useTranslation();
  // The main screen has a transparent bar and draws its content beneath it, so its frame is told
  // that it lies under the header. The forms have a normal bar.
  return (
    <Stack.Navigator initialRouteName={TourBookingRoute.Main}>
      <Stack.Screen
        name={TourBookingRoute.Main}
        getComponent={() => TourBookingMain}
        options={({ navigation, route }) => getTransparentNavbar(navigation, route, t('tour.nav.itinerary.title'))}
      />
      <Stack.Screen
        name={TourBookingRoute.ContractInfo}
        getComponent={() => ContractInfoScreen}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, t('tour.booking.contract.info.title'))}
      />
      <Stack.Screen
        name={TourBookingRoute.TravelerDetails}
        getComponent={() => TravelerDetailScreen}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, t('tour.booking.traveler.info.title'))}
      />
    </Stack.Navigator>
  );
}
