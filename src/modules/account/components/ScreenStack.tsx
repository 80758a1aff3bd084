/*
 * Turns a list of screens into a native stack, one route for each entry, in the order of the list.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import type { StackScreenProps } from './StackScreenProps';

/**
 * Names serve as React keys and as routes, so they must differ within a list.
 */
export type Screens = readonly (readonly [
  name: string,
  getComponent: () => ComponentType<StackScreenProps>,
  header?: (screen: { navigation: { pop(): void }; route: unknown }) => NativeStackNavigationOptions,
])[];

/**
 * Made once, outside the component: a new navigator at each render would mount its screens afresh
 * and lose their state.
 */
const Stack = createStack();

/** A stack that starts with the first of these screens. Its headers follow the language. */
export function ScreenStack({ screens }: { screens: Screens }) {
  // Called only so that a change of language draws the stack, and with it the headers, again.
  useTranslation();
  return (
    <Stack.Navigator>
      {screens.map(([name, getComponent, header]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} options={header} />
      ))}
    </Stack.Navigator>
  );
}
