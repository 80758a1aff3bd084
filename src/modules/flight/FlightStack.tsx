/*
 * Binds each route name of the flight module to its screen in one stack navigator that starts at
 * the search form. The order of the entries does not set the path of a booking: screens pile up in
 * the order in which the app navigates to them. A screen's `options` decide on its header, and
 * entries without them keep what `createStack` sets up. The add-ons entry holds a navigator of its
 * own, so its steps run inside a single route of this stack. `FlightParams` types the parameters
 * that each route takes.
 */
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { coveringScreen } from '@/platform/screen/coveringScreen';
import { AddonsStack } from './addons/AddonsStack';
import { Flight, type FlightParams } from './routes';
import { BookingInformationScreen } from './screens/booking/BookingInformationScreen';
import { ContactDetailScreen } from './screens/booking/ContactDetailScreen';
import { PassengerDetailScreen } from './screens/booking/PassengerDetailScreen';
import { ReservationConfirmScreen } from './screens/booking/ReservationConfirmScreen';
import { FareRuleScreen } from './screens/detail/FareRuleScreen';
import { FlightDetailScreen } from './screens/detail/FlightDetailScreen';
import { FlightFilterScreen } from './screens/results/FlightFilterScreen';
import { FlightSearchResultScreen } from './screens/results/FlightSearchResultScreen';
import { FlightSearchAirportScreen } from './screens/search/FlightSearchAirportScreen';
import { FlightSearchScreen } from './screens/search/FlightSearchScreen';
import { FlightSelectTravelerScreen } from './screens/search/FlightSelectTravelerScreen';
import { SearchHistoryScreen } from './screens/search/SearchHistoryScreen';

/**
 * Made once, outside the component. A stack created while rendering would be a new component type
 * each time, and React would then unmount the screens and lose the place the user had reached.
 */
const Stack = createStack<FlightParams>();

/** Everything from the search form to the last step of a booking. */
export function FlightStack() {
  // The result is not used. The call ties this component to the translations, so that the `titled`
  // options are built again when the hook makes it render. As a hook it has to run on every
  // render, before the return.
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={Flight.FlightSearch}>
      <Stack.Screen
        name={Flight.FlightSearch}
        getComponent={() => FlightSearchScreen}
        options={titledTransparent('navbar.flight.search')}
      />
      <Stack.Screen
        name={Flight.FlightSearchAirport}
        getComponent={() => FlightSearchAirportScreen}
        options={titled('flight.nav.title.where')}
      />
      <Stack.Screen
        name={Flight.FlightSelectTraveler}
        getComponent={() => FlightSelectTravelerScreen}
        options={titled('flight.nav.title.traveler')}
      />
      <Stack.Screen name={Flight.FlightSearchResult} getComponent={() => FlightSearchResultScreen} />
      <Stack.Screen
        name={Flight.SearchHistory}
        getComponent={() => SearchHistoryScreen}
        options={titled('flight.nav.title.search_history')}
      />
      <Stack.Screen
        name={Flight.FlightDetail}
        getComponent={() => FlightDetailScreen}
        options={titled('flight.nav.title.flight.detail')}
      />
      <Stack.Screen
        name={Flight.BookingInformation}
        getComponent={() => BookingInformationScreen}
        options={titled('flight.nav.title.my.booking')}
      />
      <Stack.Screen
        name={Flight.PassengerDetail}
        getComponent={() => PassengerDetailScreen}
        options={titled('flight.nav.title.passenger.detail')}
      />
      <Stack.Screen
        name={Flight.ContactDetail}
        getComponent={() => ContactDetailScreen}
        options={titled('flight.nav.title.contact.detail')}
      />
      <Stack.Screen name={Flight.AddonStack} getComponent={() => AddonsStack} />
      <Stack.Screen
        name={Flight.FlightFilter}
        getComponent={() => FlightFilterScreen}
        options={coveringScreen.options}
      />
      <Stack.Screen name={Flight.ReservationConfirm} getComponent={() => ReservationConfirmScreen} />
      <Stack.Screen
        name={Flight.FareRule}
        getComponent={() => FareRuleScreen}
        options={titled('flight.nav.title.fare.rule')}
      />
    </Stack.Navigator>
  );
}
