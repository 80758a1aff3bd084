/*
 * Lays out the activities product as one stack, from searching and filtering through the detail to
 * choosing, filling in and confirming a booking. It starts at the main screen, and the
 * traveller-information step is a navigator nested within it. Titles are given as translation keys
 * to the header helpers, some of them keys shared with flight and hotel wording, so changing those
 * texts changes the headers here as well.
 */
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesBookingStack } from './ActivitiesBookingStack';
import { Activities, type ActivitiesParams } from './routes';
import { ActivitiesConfirmationScreen } from './screens/booking/ActivitiesConfirmationScreen';
import { PackageDetailScreen } from './screens/booking/PackageDetailScreen';
import { SelectBookingScreen } from './screens/booking/SelectBookingScreen';
import { ActivitiesDetail, ActivitiesDetailReadOnly } from './screens/detail/ActivitiesDetail';
import { ActivitiesFavoriteScreen } from './screens/favourites/ActivitiesFavoriteScreen';
import { ActivitiesFilterScreen } from './screens/results/ActivitiesFilterScreen';
import { ActivitiesList } from './screens/results/ActivitiesList';
import { ActivitiesMain } from './screens/search/ActivitiesMain';
import { ActivitiesSearchInterestScreen } from './screens/search/ActivitiesSearchInterestScreen';

/**
 * The parameter list fixes which route names can be registered below and what each of them
 * accepts.
 */
const Stack = createStack<ActivitiesParams>();

/** Everything from finding an activity to the last step of its booking. */
export function ActivitiesStack() {
  // The result is not used. The call matters as a hook: when state held by it changes, this
  // component renders again.
  useTranslation();
  // Main, the list, both detail screens and the traveller-information step have no header options
  // here. The last of these sets its headers in its own navigator, so a title added here would
  // belong to the outer stack and not to its forms.
  return (
    <Stack.Navigator initialRouteName={Activities.Main}>
      <Stack.Screen name={Activities.Main} getComponent={() => ActivitiesMain} />
      <Stack.Screen
        name={Activities.SearchInterest}
        getComponent={() => ActivitiesSearchInterestScreen}
        options={titled('flight.button.search')}
      />
      <Stack.Screen name={Activities.List} getComponent={() => ActivitiesList} />
      <Stack.Screen
        name={Activities.Filter}
        getComponent={() => ActivitiesFilterScreen}
        options={titled('flight.nav.title.filter')}
      />
      <Stack.Screen
        name={Activities.Favorite}
        getComponent={() => ActivitiesFavoriteScreen}
        options={titled('navbar.hotel.favoraite')}
      />
      <Stack.Screen name={Activities.Detail} getComponent={() => ActivitiesDetail} />
      <Stack.Screen name={Activities.DetailReadOnly} getComponent={() => ActivitiesDetailReadOnly} />
      <Stack.Screen
        name={Activities.PackageDetail}
        getComponent={() => PackageDetailScreen}
        options={titledTransparent('activities.nav.package.detail.title')}
      />
      <Stack.Screen
        name={Activities.SelectBooking}
        getComponent={() => SelectBookingScreen}
        options={titledTransparent('activities.nav.select.booking.title')}
      />
      <Stack.Screen name={Activities.BookingInfomation} getComponent={() => ActivitiesBookingStack} />
      <Stack.Screen
        name={Activities.Confirmation}
        getComponent={() => ActivitiesConfirmationScreen}
        options={titledTransparent('activities.nav.confirmation.title')}
      />
    </Stack.Navigator>
  );
}
