/*
 * Gives the deal screen a stack navigator of its own, in which it is the only route.
 */
import { createStack } from '@/common/functions/createStack';
import { Deal } from '../routes';
import { DealMainScreen } from './screens/DealMainScreen';

const Stack = createStack();

export const DealStack = () => (
  <Stack.Navigator initialRouteName={Deal.DealMain}>
    <Stack.Screen name={Deal.DealMain} getComponent={() => DealMainScreen} />
  </Stack.Navigator>
);
