/*
 * Builds a stack within a stack, walks from Search over Step to Done, and checks that only Search
 * and Done are left in the inner one. Both ways of opening Done are tried, since the inner state
 * may not name it yet when it is first drawn.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { createStack } from '../createStack';
import { useKeepOnlyRoutes } from './useKeepOnlyRoutes';

const [Main, Product] = [createStack(), createStack()];
const Blank = () => null;

function Done({ navigation }: { navigation: Parameters<typeof useKeepOnlyRoutes>[0] }) {
  useKeepOnlyRoutes(navigation, 'Done', 'Search');
  return null;
}

const ProductStack = () => (
  <Product.Navigator>
    <Product.Screen name="Search" component={Blank} />
    <Product.Screen name="Step" component={Blank} />
    <Product.Screen name="Done" component={Done} />
  </Product.Navigator>
);

test.each([
  ['inside', 'Done', undefined],
  ['outside', 'Product', { screen: 'Done' }],
])('the steps are gone when their end is opened from %s the stack', async (_, name, params) => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigation}>
      <Main.Navigator>
        <Main.Screen name="Product" component={ProductStack} />
      </Main.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('Step'));
  // From inside, Done is a route of the stack already in view; from outside, the outer route
  // Product is named and Done travels in its params, which is the case that needs the hook's state
  // listener.
  await act(async () => navigation.navigate(name, params));
  expect(navigation.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name)).toEqual(['Search', 'Done']);
});
