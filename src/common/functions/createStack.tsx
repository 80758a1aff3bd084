import { type ParamListBase, useTheme } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

const Native = createNativeStackNavigator();
type Props = ComponentProps<typeof Native.Navigator>;

/**
 * Makes `navigate` return to a route that is already open below, with everything above it closed. The route keeps its
 * parameters when none are given.
 */
const returning: NonNullable<Props['UNSTABLE_router']> = (original) => ({
  getStateForAction(state, action, options) {
    const { type, payload } = action as { type: string; payload?: { params?: object; pop?: boolean; merge?: boolean } };
    if (type !== 'NAVIGATE' || !payload) return original.getStateForAction(state, action, options);
    const { pop = true, merge = payload.params === undefined } = payload;
    return original.getStateForAction(
      state,
      { ...action, payload: { ...payload, pop, merge } } as typeof action,
      options,
    );
  },
});

function StackNavigator({ screenOptions, ...props }: Props) {
  const { colors } = useTheme();
  return (
    <Native.Navigator
      UNSTABLE_router={returning}
      screenOptions={(screen) => ({
        headerShown: false,
        animation: 'ios_from_right',
        contentStyle: { backgroundColor: colors.background },
        ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
      })}
      {...props}
    />
  );
}

/**
 * The stack of every feature: cards slide in from the right and headers are hidden until a screen asks for one. Give
 * screens by `getComponent={() => X}` with a named import: X's module is then loaded when the screen first opens.
 */
export const createStack = <Params extends ParamListBase = ParamListBase>() => ({
  ...createNativeStackNavigator<Params>(),
  Navigator: StackNavigator,
});
