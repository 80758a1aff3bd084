/*
 * Sets up the nested navigator for editing an activity in the cart, which opens on the choice of a
 * booking.
 */
import { titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { ActivitiesEditing, type ActivitiesEditingParams } from './routes';
import { CartActivitiesSelelctBooking } from './screens/editing/CartActivitiesSelelctBooking';

const Stack = createStack<ActivitiesEditingParams>();
/**
 * Defined outside the component to keep one identity; a function made in each render would count
 * as a new component and be mounted afresh.
 */
const Blank = () => null;

export function ActivitiesEditingStack() {
  return (
    <Stack.Navigator initialRouteName={ActivitiesEditing.SelectBooking}>
      <Stack.Screen
        name={ActivitiesEditing.SelectBooking}
        getComponent={() => CartActivitiesSelelctBooking}
        options={titledTransparent('activities.nav.select.booking.title')}
      />
      <Stack.Screen name={ActivitiesEditing.Detail} component={Blank} />
    </Stack.Navigator>
  );
}
