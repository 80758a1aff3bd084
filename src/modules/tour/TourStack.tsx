/*
 * Registers the tour routes, from search and results through details and cart to confirmation and
 * success, in one stack that opens on the tour home. The booking steps are a nested navigator
 * behind a single route, with a history of its own. Headers are set per route through options, and
 * a route without them takes the stack's defaults.
 */
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { TravelPlanNavbar } from './components/plan/TravelPlanNavbar';
import { Tour, type TourParams } from './routes';
import { Cart } from './screens/booking/Cart';
import { Success } from './screens/booking/Success';
import { TourConfirmation } from './screens/booking/TourConfirmation';
import { TourDetailScreen } from './screens/detail/TourDetailScreen';
import { TravelPlanDetail } from './screens/detail/TravelPlanDetail';
import { TourFavScreen } from './screens/results/TourFavScreen';
import { TourFilterScreen } from './screens/results/TourFilterScreen';
import { TourList } from './screens/results/TourList';
import { CategorySearchScreen } from './screens/search/CategorySearchScreen';
import { PlaceSearchScreen } from './screens/search/PlaceSearchScreen';
import { TourMain } from './screens/search/TourMain';
import { TourBookingStack } from './TourBookingStack';

/**
 * TourParams ties each route name to its parameters, so a new screen needs its entry there as well
 * as a Screen below. Like the booking stack it must be created outside the component, or each
 * render would reset the navigation.
 */
const Stack = createStack<TourParams>();

/** Everything from the tour home to the end of a booking. */
export function TourStack() {
  // Nothing the hook returns is used here, as the titles below are passed on as translation keys.
  useTranslation();
  // Detail and DetailReadonly show the same component, which can tell them apart only by its
  // route. The two search routes share a title but differ in component. The order of the entries
  // does not set the order of the journey: initialRouteName picks the start, and the screens
  // navigate from there. On the Booking route, going back first unwinds the nested stack and
  // leaves it only from its main screen.
  return (
    <Stack.Navigator initialRouteName={Tour.TourMain}>
      <Stack.Screen name={Tour.TourMain} getComponent={() => TourMain} />
      <Stack.Screen
        name={Tour.LocationSearch}
        getComponent={() => PlaceSearchScreen}
        options={titled('navbar.hotel.searching')}
      />
      <Stack.Screen
        name={Tour.DetailSearch}
        getComponent={() => CategorySearchScreen}
        options={titled('navbar.hotel.searching')}
      />
      <Stack.Screen name={Tour.TourList} getComponent={() => TourList} />
      <Stack.Screen name={Tour.Detail} getComponent={() => TourDetailScreen} />
      <Stack.Screen name={Tour.DetailReadonly} getComponent={() => TourDetailScreen} />
      <Stack.Screen
        name={Tour.Filter}
        getComponent={() => TourFilterScreen}
        options={titled('flight.nav.title.filter')}
      />
      <Stack.Screen name={Tour.TourFav} getComponent={() => TourFavScreen} options={titled('navbar.hotel.favoraite')} />
      <Stack.Screen name={Tour.Cart} getComponent={() => Cart} options={titled('tour.nav.itinerary.title')} />
      <Stack.Screen name={Tour.TravelPlanDetail} getComponent={() => TravelPlanDetail} options={TravelPlanNavbar} />
      <Stack.Screen name={Tour.Booking} getComponent={() => TourBookingStack} />
      <Stack.Screen
        name={Tour.Confirmation}
        getComponent={() => TourConfirmation}
        options={titledTransparent('tour.nav.confirmation.title')}
      />
      <Stack.Screen
        name={Tour.Success}
        getComponent={() => Success}
        options={titledTransparent('tour.nav.success.title')}
      />
    </Stack.Navigator>
  );
}
