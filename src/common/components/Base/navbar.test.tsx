/*
 * Checks the headers that `navbar` builds, in two ways. The option builders run inside a real
 * stack, where `openTrip` starts on the second of two screens so that there is one to go back to;
 * `ButtonRight` and `HeaderView` are rendered alone, the latter with a bare `pop`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonRight, getNormalNavbar, getNormalNavbarWithIcon, getTransparentNavbar, HeaderView } from './navbar';
import { Text } from './Text';

const Stack = createNativeStackNavigator();
type Options = ComponentProps<typeof Stack.Screen>['options'];
const Trip = () => <Text>Trip 7</Text>;

/**
 * With no `index` in the state the last route is the open one. The stack hides its headers by
 * default, so a header appears only because the given options set `headerShown`.
 */
function openTrip(options: Options) {
  const state = { routes: [{ name: 'Trips' }, { name: 'Trip' }] };
  render(
    <NavigationContainer initialState={state}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Trips" component={() => <Text>All trips</Text>} />
        <Stack.Screen name="Trip" component={Trip} options={options} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
/**
 * Gives null instead of throwing, as one test expects no back button.
 */
const back = () => screen.queryByRole('button', { name: 'navbar.back' });

test('a header titles the screen and leads back', async () => {
  openTrip(({ navigation, route }) => getNormalNavbar(navigation, route, 'Your trip', 'Rome'));
  expect(screen.getByRole('heading').textContent).toBe('Your trip');
  expect(screen.queryByText('Rome')).not.toBeNull();
  await userEvent.click(back()!);
  expect(screen.queryByText('Trip 7')).toBeNull();
});

// The `true` is `hideBack`, which replaces the back button by nothing.
test('options of the screen win over the header', () => {
  openTrip(({ navigation, route }) => ({
    ...getTransparentNavbar(navigation, route, 'Your trip', '', true, 'rgb(1, 2, 3)'),
    // Has to follow the spread, whose own `headerRight` draws nothing and would win otherwise.
    headerRight: () => <Text>Share</Text>,
  }));
  expect(back()).toBeNull();
  expect(screen.queryByText('Share')).not.toBeNull();
  expect(getComputedStyle(screen.getByRole('heading')).color).toBe('rgb(1, 2, 3)');
});

// The width and height differ from each other and from the default of 48, so a swapped or dropped
// size shows.
test('a header with a picture keeps its colours', () => {
  openTrip(({ navigation, route }) =>
    getNormalNavbarWithIcon(navigation, route, 'Trip', '<svg><path fill="teal"/></svg>', 31, 30),
  );
  // Found by its fill: had the header tinted the picture, no teal path would be left.
  const picture = document.querySelector('path[fill=teal]')?.closest('svg');
  expect([picture?.getAttribute('width'), picture?.getAttribute('height')]).toEqual(['31', '30']);
});

// A badge of 0 must draw nothing at all, not the text "0" that React would print for a bare
// number.
test.each([
  [0, ''],
  ['', ''],
  [undefined, ''],
  [125, '125'],
])('a right button with the badge %o', (badgeValue, shown) => {
  const { container } = render(<ButtonRight items={[{ icon: ImageManager.v2.icon24.Left_24px, badgeValue }]} />);
  expect(container.textContent).toBe(shown);
});

// `pop` is all that the header needs of a navigation, so no stack is set up here.
test("a screen's own header leaves the screen, or does what it is told", async () => {
  const pop = vi.fn();
  const { rerender } = render(<HeaderView navigation={{ pop }} title="Hotel" />);
  await userEvent.click(back()!);
  expect(pop).toHaveBeenCalledTimes(1);
  rerender(<HeaderView navigation={{ pop }} title="Hotel" hidden />);
  expect(screen.queryByText('Hotel')).toBeNull();
});
