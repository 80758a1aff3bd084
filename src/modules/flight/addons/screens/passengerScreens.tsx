/*
 * Fits the tab content of six kinds into the shared KindFrame. The frame hands over a tab and the
 * screen returns what goes in it: ChoiceTab for baggage, special equipment and meals, BuyTab for
 * the others. Each screen names its kind to both frame and tab, and the two names must stay equal.
 */
import { observer } from 'mobx-react-lite';
import { BuyTab } from '../components/choice/BuyTab';
import { ChoiceTab } from '../components/choice/ChoiceTab';
import { IncludedBaggage } from '../components/choice/IncludedBaggage';
import { KindFrame } from '../components/KindFrame';
import { useAddons } from '../components/useAddons';
import { allowMock } from '../managers/testMode';
import type { KindScreenProps } from '../routes';

export const BaggageAddon = observer(function BaggageAddon({ route }: KindScreenProps) {
  const { reservation } = useAddons();
  return (
    <KindFrame
      kind="BAGGAGE"
      withAirlineIcon
      renderTab={(tab) => {
        // The tab's index is also the journey's. Without a reservation or a journey there, the
        // included baggage is left out and the choices still show.
        const flight = reservation?.journeys[tab.index]?.flight;
        return (
          <>
            {flight && <IncludedBaggage flight={flight} journeyIndex={tab.index} />}
            <ChoiceTab SSRType="BAGGAGE" tab={tab} ignoreAvailable={route.params?.allow_mock} />
          </>
        );
      }}
    />
  );
});

/**
 * `??` lets an explicit false in the route win: allow_mock false with allowMock true gives false,
 * and a missing param gives true.
 */
export const SpecialEquipmentAddon = ({ route: { params } }: KindScreenProps) => (
  <KindFrame
    kind="BAGGAGE_SPECIAL"
    renderTab={(tab) => (
      <ChoiceTab SSRType="BAGGAGE_SPECIAL" tab={tab} ignoreAvailable={params?.allow_mock ?? allowMock} />
    )}
  />
);

export const MealAddon = ({ route: { params } }: KindScreenProps) => (
  <KindFrame
    kind="MEAL"
    withAirlineIcon
    renderTab={(tab) => <ChoiceTab SSRType="MEAL" tab={tab} ignoreAvailable={params?.allow_mock ?? allowMock} />}
  />
);

export const CheckinFirstAddon = () => (
  <KindFrame
    kind="PRIORITY_BOARDING"
    withAirlineIcon
    renderTab={(tab) => <BuyTab SSRType="PRIORITY_BOARDING" tab={tab} />}
  />
);

export const FlightChangeableAddon = () => (
  <KindFrame kind="FLEXIBLE" withAirlineIcon renderTab={(tab) => <BuyTab SSRType="FLEXIBLE" tab={tab} />} />
);

export const RefundAddon = () => <KindFrame kind="REFUND" renderTab={(tab) => <BuyTab SSRType="REFUND" tab={tab} />} />;
