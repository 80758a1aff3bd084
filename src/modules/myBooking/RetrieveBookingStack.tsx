/*
 * Wraps the search for a booking in a stack of its own, with a translated title.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { RetrieveBooking, type RetrieveBookingParams } from './routes';
import { SearchBooking } from './screens/SearchBooking';

const Stack = createStack<RetrieveBookingParams>();

/** Where anyone finds a booking, signed in or not. */
export function RetrieveBookingStack() {
  // The result is not needed: the hook ties this component to the language, while the title is
  // handed over as a key.
  useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={RetrieveBooking.SearchBooking}
        getComponent={() => SearchBooking}
        options={titled('retrieve.booking.nav.title')}
      />
    </Stack.Navigator>
  );
}
