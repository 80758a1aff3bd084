/*
 * Registers the three booking screens in a stack of their own, which TourStack mounts as a single
 * screen. Names come from TourBookingRoute, so navigation calls and registration share the same
 * constants.
 */
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { type TourBookingParams, TourBookingRoute } from './routes';
import { ContractInfoScreen } from './screens/booking/ContractInfoScreen';
import { TourBookingMain } from './screens/booking/TourBookingMain';
import { TravelerDetailScreen } from './screens/booking/TravelerDetailScreen';

/**
 * It is created once at module level; a stack made during render would be a new component type
 * each time and lose its screens' state.
 */
const Stack = createStack<TourBookingParams>();

/** The booking's main screen, and the forms that open over it. */
export function TourBookingStack() {
  // The main screen is the root, so going back from either form returns to it before the outer
  // stack moves.
  return (
    <Stack.Navigator initialRouteName={TourBookingRoute.Main}>
      <Stack.Screen
        name={TourBookingRoute.Main}
        getComponent={() => TourBookingMain}
        options={titledTransparent('tour.nav.itinerary.title')}
      />
      <Stack.Screen
        name={TourBookingRoute.ContractInfo}
        getComponent={() => ContractInfoScreen}
        options={titled('tour.booking.contract.info.title')}
      />
      <Stack.Screen
        name={TourBookingRoute.TravelerDetails}
        getComponent={() => TravelerDetailScreen}
        options={titled('tour.booking.traveler.info.title')}
      />
    </Stack.Navigator>
  );
}
