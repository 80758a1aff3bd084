/*
 * Opens the loading screen in a real navigation container, moves fake time past its wait and
 * compares the names of the routes that are left. The rows cover replacing the screen, resetting
 * the whole stack, and going back before the wait is over.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { LoadingScreen } from './LoadingScreen';

const Stack = createStack();
const Empty = () => null;

test.each([
  ['takes the place of the loading screen', { path: 'Next' }, false, 'Start,Next'],
  ['is all that is left', { path: 'Next', resetRoute: true }, false, 'Next'],
  ['does not open once the traveller went back', { path: 'Next' }, true, 'Start'],
])('after the wait the named route %s', async (_case, params, isLeft, routes) => {
  vi.useFakeTimers();
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={Empty} />
        <Stack.Screen name="LoadingScreen" getComponent={() => LoadingScreen} />
        <Stack.Screen name="Next" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.navigate('LoadingScreen', params));
  const names = () => String(container.getRootState()?.routes.map(({ name }) => name));
  // Each millisecond gets its own act, because the screen sets its next timer only after a render,
  // and React holds renders back until an act ends.
  for (let step = 0; step < 200; step++) await act(() => vi.advanceTimersByTimeAsync(1));
  // The 200 timers so far have only counted; the one after them navigates, which the 5 further
  // steps leave room for.
  expect(names()).toBe('Start,LoadingScreen');
  if (isLeft) act(() => container.goBack());
  for (let step = 0; step < 5; step++) await act(() => vi.advanceTimersByTimeAsync(1));
  expect(names()).toBe(routes);
});
