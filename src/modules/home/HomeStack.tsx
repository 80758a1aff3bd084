/*
 * Shows the home screen as the single route of a stack, created once outside the component rather
 * than on each render.
 */
import { createStack } from '@/common/functions/createStack';
import { Home } from './routes';
import { HomeScreen } from './screens/HomeScreen';

const Stack = createStack();

export function HomeStack() {
  return (
    <Stack.Navigator initialRouteName={Home.HomeView}>
      <Stack.Screen name={Home.HomeView} getComponent={() => HomeScreen} />
    </Stack.Navigator>
  );
}
