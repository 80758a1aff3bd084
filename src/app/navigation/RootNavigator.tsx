/*
 * Puts consent, pincode and OTP screens in one stack with the main flow. The caller names the
 * route to open on. The pincode screen receives onPincodePassed as a parameter and has its back
 * gesture off, so a swipe does not dismiss it.
 */
import { useState } from 'react';
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { RootStack } from '@/core/navigation/RootStack';
import { ConsentStack } from '../consent/ConsentStack';
import { lateScreen, useScreensAhead } from './lateScreen';
import { MainFlow } from './MainFlow';

const Stack = createStack();

/** The app and the gates before it. Which comes first is decided once a run. */
export function RootNavigator({ firstRoute, onPincodePassed }: { firstRoute: string; onPincodePassed: () => void }) {
  // State keeps the value from the first render, so a different firstRoute later on changes
  // nothing.
  const [initialRouteName] = useState(firstRoute);
  // Loads areas ahead after a second's delay; unmounting before then cancels the timer.
  useScreensAhead();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ contentStyle: { backgroundColor: 'transparent' } }}
    >
      <Stack.Screen name={RootStack.HomeNav} getComponent={() => MainFlow} />
      <Stack.Screen name={RootStack.ConsentMain} getComponent={() => ConsentStack} />
      <Stack.Screen
        name={RootStack.ConfirmPincode}
        getComponent={() => lateScreen('shared', 'ConfirmPincodeScreen')}
        initialParams={{ disableBack: true, isAuthenFlow: true, callFunction: onPincodePassed }}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name={RootStack.ConfirmOTP}
        getComponent={() => lateScreen('shared', 'ConfirmOTPScreen')}
        options={titled('confirm.otp.header')}
      />
    </Stack.Navigator>
  );
}
