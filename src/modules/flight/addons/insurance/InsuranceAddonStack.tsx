/*
 * Joins the insurance screens into one stack that opens on the passengers, with further routes for
 * choosing a package and for the insured person's details. `InsuranceParams` types the parameters
 * of the routes.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { AddonSelectScreen } from '../screens/AddonSelectScreen';
import { InsuranceAddonEnums, type InsuranceParams } from './routes';
import { InsuranceAddon } from './screens/InsuranceAddon';
import { InsuranceBookingInfo } from './screens/InsuranceBookingInfo';

const Stack = createStack<InsuranceParams>();

/**
 * Defined outside the navigator, because a component written inline would be a new one at each
 * render, and its screen would be mounted afresh and lose its state.
 */
const InsuranceAddonSelect = () => <AddonSelectScreen kind="INSURANCE" />;

export const InsuranceAddonStack = () => (
  <Stack.Navigator initialRouteName={InsuranceAddonEnums.Passenger}>
    <Stack.Screen
      name={InsuranceAddonEnums.Passenger}
      component={InsuranceAddon}
      options={titled('flight.add.on.insurance.header')}
    />
    <Stack.Screen
      name={InsuranceAddonEnums.InsuranceSelect}
      component={InsuranceAddonSelect}
      options={titled('Select insurance package')}
    />
    <Stack.Screen
      name={InsuranceAddonEnums.InsuranceBookingInfo}
      getComponent={() => InsuranceBookingInfo}
      options={titled('Insurance Detail')}
    />
  </Stack.Navigator>
);
