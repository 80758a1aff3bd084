/*
 * Builds a navigator with a single screen, TestFamilyScreen, which is also where it starts.
 */
import { createStack } from '@/common/functions/createStack';
import { Test } from './routes';
import { TestFamilyScreen } from './screens/TestFamilyScreen';

const Stack = createStack();

export const TestStack = () => (
  <Stack.Navigator initialRouteName={Test.TestFamily}>
    <Stack.Screen name={Test.TestFamily} getComponent={() => TestFamilyScreen} />
  </Stack.Navigator>
);
