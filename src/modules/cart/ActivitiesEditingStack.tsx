import { getTransparentNavbar } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesEditing, type ActivitiesEditingParams } from './routes';
import { CartActivitiesSelelctBooking } from './screens/editing/CartActivitiesSelelctBooking';

const Stack = createStack<ActivitiesEditingParams>();
const Blank = () => null;

export function ActivitiesEditingStack() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator initialRouteName={ActivitiesEditing.SelectBooking}>
      <Stack.Screen
        name={ActivitiesEditing.SelectBooking}
        getComponent={() => CartActivitiesSelelctBooking}
        options={({ navigation, route }) =>
          getTransparentNavbar(navigation, route, t('activities.nav.select.booking.title'))
        }
      />
      <Stack.Screen name={ActivitiesEditing.Detail} component={Blank} />
    </Stack.Navigator>
  );
}
