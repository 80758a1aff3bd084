/*
 * Nests the traveller-information step as a navigator that starts at its main screen and has a
 * contact form and a visitor form beside it. The headers are built by navbar helpers, which need
 * the navigation and route of the screen they are for, so the options are functions and not fixed
 * objects.
 */
import { getNormalNavbar, getTransparentNavbar } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeBookingInfo } from '../locale/booking';
import type { ActivitiesParams } from '../routes';
import { type ActivitiesBookingParams, ActivitiesBookingRoutes } from './routes';
import { ActivitiesBookingInformationScreen } from './screens/ActivitiesBookingInformationScreen';
import { Contract } from './screens/Contract';
import { Visitor } from './screens/Visitor';

/**
 * Covers the routes of the outer activities stack as well, so screens in here can name them with
 * checked params.
 */
const Stack = createStack<ActivitiesBookingParams & ActivitiesParams>();

/** The step that asks who is coming, with its two forms. */
export function ActivitiesBookingStack() {
  // The titles are translated here, before they reach the navbar helpers, which get finished text.
  const { t } = useTranslation();
  return (
    <Stack.Navigator initialRouteName={ActivitiesBookingRoutes.Main}>
      <Stack.Screen
        name={ActivitiesBookingRoutes.Main}
        getComponent={() => ActivitiesBookingInformationScreen}
        options={({ navigation, route }) =>
          getTransparentNavbar(navigation, route, t('activities.nav.booking.information.title'))
        }
      />
      <Stack.Screen
        name={ActivitiesBookingRoutes.ContractDetail}
        getComponent={() => Contract}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, t(localeBookingInfo.contactTitle))}
      />
      <Stack.Screen
        name={ActivitiesBookingRoutes.VisitorDetail}
        getComponent={() => Visitor}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, t(localeBookingInfo.visitorTitle))}
      />
    </Stack.Navigator>
  );
}
