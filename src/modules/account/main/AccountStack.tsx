/*
 * Builds a stack with one screen, whose component the navigator gets by calling a function.
 */
import { createStack } from '@/common/functions/createStack';
import { AccountMain } from './screens/AccountMain';

const Stack = createStack();

/** The account tab. */
export const AccountStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="AccountMain" getComponent={() => AccountMain} />
  </Stack.Navigator>
);
