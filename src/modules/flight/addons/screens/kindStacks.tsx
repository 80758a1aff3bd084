/*
 * Builds the stack navigators of the extras, each starting at its passenger screen. The kinds
 * other than seats share one shape, a passenger screen plus a select screen that is told which
 * kind it serves; seats go from their flights to a seat map and so have a stack of their own. The
 * select screen gets its kind here, while the passenger screens name theirs themselves, so the two
 * must agree.
 */
import type { ComponentType } from 'react';
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import type { TabbedKind } from '../components/kindPictures';
import {
  BaggageAddonEnums,
  CheckinFirstAddonEnums,
  FlexibleAddonEnums,
  InfantAddonEnums,
  type KindParams,
  type KindScreenProps,
  MealAddonEnums,
  RefundAddonEnums,
  SeatAddonEnums,
  SpecialEquipmentAddonEnums,
} from '../routes';
import { AddonSelectScreen } from './AddonSelectScreen';
import { InfantAddon } from './InfantAddon';
import {
  BaggageAddon,
  CheckinFirstAddon,
  FlightChangeableAddon,
  MealAddon,
  RefundAddon,
  SpecialEquipmentAddon,
} from './passengerScreens';
import { SeatAddon } from './SeatAddon';
import { SeatSelection } from './SeatSelection';

/**
 * The Record part admits route names typed as plain strings, which KindStack needs for
 * `selectRoute`.
 */
const Stack = createStack<KindParams & Record<string, object | undefined>>();

type Props = {
  kind: TabbedKind;
  passenger: ComponentType<KindScreenProps>;
  /** A label, like `selectTitle`; none for a screen that draws its own header. */
  title?: string;
  /**
   * The name under which the select screen is registered, so it has to match the one passed when
   * navigating there.
   */
  selectRoute: string;
  selectTitle: string;
};

/**
 * The select screen is given as a render function so that it can receive `kind`. An inline
 * function passed as `component` would be a new component type on each render and lose its state.
 */
const KindStack = ({ kind, passenger, title, selectRoute, selectTitle }: Props) => (
  <Stack.Navigator initialRouteName="Passenger">
    <Stack.Screen name="Passenger" component={passenger} options={title ? titled(title) : undefined} />
    <Stack.Screen name={selectRoute} options={titled(selectTitle)}>
      {() => <AddonSelectScreen kind={kind} />}
    </Stack.Screen>
  </Stack.Navigator>
);

export const BaggageAddonStack = () => (
  <KindStack
    kind="BAGGAGE"
    passenger={BaggageAddon}
    title="flight.add.on.baggage.header"
    selectRoute={BaggageAddonEnums.BaggageSelect}
    selectTitle="Select baggage package"
  />
);
export const SpecialEquipmentAddonStack = () => (
  <KindStack
    kind="BAGGAGE_SPECIAL"
    passenger={SpecialEquipmentAddon}
    title="flight.add.on.baggage.special.header"
    selectRoute={SpecialEquipmentAddonEnums.SpecialEquipmentSelect}
    selectTitle="Select SpecialEquipment package"
  />
);
export const MealAddonStack = () => (
  <KindStack
    kind="MEAL"
    passenger={MealAddon}
    title="flight.add.on.meal.header"
    selectRoute={MealAddonEnums.MealSelect}
    selectTitle="Select meal package"
  />
);
/**
 * The stores keep these extras under PRIORITY_BOARDING; CheckinFirst occurs in the screen and
 * route names.
 */
export const CheckinFirstAddonStack = () => (
  <KindStack
    kind="PRIORITY_BOARDING"
    passenger={CheckinFirstAddon}
    title="flight.add.on.priority.boarding.header"
    selectRoute={CheckinFirstAddonEnums.CheckinFirstSelect}
    selectTitle="Select CheckinFirst package"
  />
);
export const FlexibleAddonStack = () => (
  <KindStack
    kind="FLEXIBLE"
    passenger={FlightChangeableAddon}
    title="flight.add.on.flexible.header"
    selectRoute={FlexibleAddonEnums.FlexibleSelect}
    selectTitle="Select Flight changeable package"
  />
);
export const RefundAddonStack = () => (
  <KindStack
    kind="REFUND"
    passenger={RefundAddon}
    title="flight.add.on.refund.header"
    selectRoute={RefundAddonEnums.RefundSelect}
    selectTitle="Select Refund package"
  />
);
/**
 * No title, so Passenger gets no header options: InfantAddon passes its own HeaderView to
 * KindFrame.
 */
export const InfantAddonStack = () => (
  <KindStack
    kind="INFANT"
    passenger={InfantAddon}
    selectRoute={InfantAddonEnums.InfantSelect}
    selectTitle="Select Infant package"
  />
);

/**
 * SeatSelect has no header options, since SeatSelection draws its own back button and flight
 * title. It reads `journeys` from the route params, so it cannot be opened without them.
 */
export const SeatAddonStack = () => (
  <Stack.Navigator initialRouteName={SeatAddonEnums.Passenger}>
    <Stack.Screen name={SeatAddonEnums.Passenger} component={SeatAddon} options={titled('flight.add.on.seat.header')} />
    <Stack.Screen name={SeatAddonEnums.SeatSelect} getComponent={() => SeatSelection} />
  </Stack.Navigator>
);
