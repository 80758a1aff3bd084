import { getNormalNavbar } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { RetrieveBooking, type RetrieveBookingParams } from './routes';
import { SearchBooking } from './screens/SearchBooking';

const Stack = createStack<RetrieveBookingParams>();

/** Where anyone finds a booking, signed in or not. */
export function RetrieveBookingStack() {
  useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={RetrieveBooking.SearchBooking}
        getComponent={() => SearchBooking}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, t('retrieve.booking.nav.title'))}
      />
    </Stack.Navigator>
  );
}
