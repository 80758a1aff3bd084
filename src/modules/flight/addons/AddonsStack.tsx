/*
 * Sets up the navigator for extras, which starts at the main screen and gives each kind a nested
 * stack of its own. Those nested stacks have no `options` here, so a kind's header is not set at
 * this level. Going back from the first screen of a kind returns to the main screen.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { InsuranceAddonStack } from './insurance/InsuranceAddonStack';
import { Addons } from './routes';
import { FlightAddon } from './screens/FlightAddon';
import {
  BaggageAddonStack,
  CheckinFirstAddonStack,
  FlexibleAddonStack,
  InfantAddonStack,
  MealAddonStack,
  RefundAddonStack,
  SeatAddonStack,
  SpecialEquipmentAddonStack,
} from './screens/kindStacks';

/**
 * Made once at module level: a new stack on each render would discard the open screens.
 */
const Stack = createStack();

/** The step for extras: its main screen, and a stack for each kind. */
export function AddonsStack() {
  // Called only to tie the navigator to the translations; the screens fetch their own texts.
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={Addons.AddonMain}>
      <Stack.Screen name={Addons.AddonMain} getComponent={() => FlightAddon} options={titled('Add ons')} />
      <Stack.Screen name={Addons.Baggage} getComponent={() => BaggageAddonStack} />
      <Stack.Screen name={Addons.Meal} getComponent={() => MealAddonStack} />
      <Stack.Screen name={Addons.Priority_boarding} getComponent={() => CheckinFirstAddonStack} />
      <Stack.Screen name={Addons.Seat} getComponent={() => SeatAddonStack} />
      <Stack.Screen name={Addons.Insurance} getComponent={() => InsuranceAddonStack} />
      <Stack.Screen name={Addons.Flexible} getComponent={() => FlexibleAddonStack} />
      <Stack.Screen name={Addons.Refund} getComponent={() => RefundAddonStack} />
      <Stack.Screen name={Addons.Infant} getComponent={() => InfantAddonStack} />
      <Stack.Screen name={Addons.Special_equipment} getComponent={() => SpecialEquipmentAddonStack} />
    </Stack.Navigator>
  );
}
