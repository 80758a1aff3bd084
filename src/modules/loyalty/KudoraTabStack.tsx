/*
 * Gives KudoraMain a stack of its own, which starts there and holds no other screen.
 */
import { createStack } from '@/common/functions/createStack';
import { KudoraMain } from './points/screens/KudoraMain';

const Stack = createStack();

export const KudoraTabStack = () => (
  <Stack.Navigator initialRouteName="KudoraMain">
    <Stack.Screen name="KudoraMain" getComponent={() => KudoraMain} />
  </Stack.Navigator>
);
