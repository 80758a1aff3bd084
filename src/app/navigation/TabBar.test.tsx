/*
 * Renders the real tab bar in a real navigator with one tab switched off, then presses its
 * buttons. It checks which labels appear, which route each press opens and that a tab's parameters
 * survive leaving it and coming back.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { BottomTab } from '@/core/navigation/BottomTab';
import { setRootStore } from '@/core/rootStore';
import type { RootStore } from '../RootStore';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();
const Empty = () => null;

test('a hidden tab leaves no gap, and the others still open their own route', () => {
  // An empty AppStore is enough, as the bar only writes its view to it.
  setRootStore({ AppStore: {} } as RootStore);
  vi.spyOn(AppMenuConfigManager, 'get').mockImplementation(
    (key) => new MenuConfig({ key, visible: key !== 'tab.bar.my_booking' }),
  );
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <NavigationContainer ref={container}>
      <Tab.Navigator tabBar={(bar) => <TabBar {...bar} />} screenOptions={{ headerShown: false }}>
        {Object.values(BottomTab).map((name) => (
          <Tab.Screen key={name} name={name} component={Empty} />
        ))}
      </Tab.Navigator>
    </NavigationContainer>,
  );
  // Queried afresh on each call, since every press renders the bar again.
  const items = () => screen.getAllByRole('button');
  const selected = () => items().filter((item) => item.getAttribute('aria-pressed') === 'true');
  expect(items().map((item) => item.textContent)).toEqual([
    'tabbar.home',
    'tabbar.deal',
    'tabbar.kudora',
    'tabbar.account',
  ]);
  // With booking hidden, button 3 is the account tab, although its route index is 4.
  act(() => items()[3]?.click());
  expect(container.getCurrentRoute()?.name).toBe('AccountTab');
  expect(selected().map((item) => item.textContent)).toEqual(['tabbar.account']);

  // A tab keeps the parameters that a link gave it.
  act(() => container.navigate('DealTab', { code: 'A1' }));
  // Leaves the deal tab and returns by a press that carries no parameters, so A1 must come from
  // the route itself.
  act(() => items()[0]?.click());
  act(() => items()[1]?.click());
  expect(container.getCurrentRoute()).toMatchObject({ name: 'DealTab', params: { code: 'A1' } });
});
