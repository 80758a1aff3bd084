/*
 * Nests the traveller-information step as a navigator of its own: it starts at the main screen,
 * with a contact form and a visitor form as further routes. The main screen has the transparent
 * header and the two forms the plain one. Titles are handed to the header helpers as translation
 * keys, not as finished text.
 */
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { type ActivitiesBookingParams, ActivitiesBookingRoutes } from './bookingRoutes';
import { localeBookingInfo } from './locale/booking';
import type { ActivitiesParams } from './routes';
import { ActivitiesBookingInformationScreen } from './screens/booking/ActivitiesBookingInformationScreen';
import { Contract } from './screens/booking/Contract';
import { Visitor } from './screens/booking/Visitor';

/**
 * Typed with both route lists, so that these screens can also name routes of the activities stack
 * around them.
 */
const Stack = createStack<ActivitiesBookingParams & ActivitiesParams>();

/** The step that asks who is coming, with its two forms. */
export function ActivitiesBookingStack() {
  return (
    <Stack.Navigator initialRouteName={ActivitiesBookingRoutes.Main}>
      <Stack.Screen
        name={ActivitiesBookingRoutes.Main}
        getComponent={() => ActivitiesBookingInformationScreen}
        options={titledTransparent('activities.nav.booking.information.title')}
      />
      <Stack.Screen
        name={ActivitiesBookingRoutes.ContractDetail}
        getComponent={() => Contract}
        options={titled(localeBookingInfo.contactTitle)}
      />
      <Stack.Screen
        name={ActivitiesBookingRoutes.VisitorDetail}
        getComponent={() => Visitor}
        options={titled(localeBookingInfo.visitorTitle)}
      />
    </Stack.Navigator>
  );
}
