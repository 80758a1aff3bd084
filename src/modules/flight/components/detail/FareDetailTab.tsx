/*
 * Stacks the fare sections on one scrolling page and holds them all back behind skeletons while
 * the ticket conditions load. After that each section reads its own data from the stores, and the
 * benefits and baggage sections leave themselves out when they have nothing to show.
 */
import { observer } from 'mobx-react-lite';
import { BaggageAddonSection } from './BaggageAddonSection';
import { DetailPage, type DetailTabProps } from './DetailPage';
import { FareBenefitsSection } from './FareBenefitsSection';
import { FareConditionsSection } from './FareConditionsSection';
import { openFareRules } from './openFareRules';
import { PriceDetailSection } from './PriceDetailSection';
import { SectionSkeleton } from './SectionSkeleton';

/** What the fare allows, includes and costs. */
export const FareDetailTab = observer(function FareDetailTab({ stores }: DetailTabProps) {
  const { priceDetailUIStore: prices, tripDetailUIStore, viewOnly } = stores.FlightRootStore.FlightDetailUIStore;
  // The loading flag of the conditions stands for the whole tab; four placeholders match the four
  // sections, the last one taller for the price table.
  if (prices.ticketsConditionsMetadata.isLoading)
    return (
      <DetailPage>
        <SectionSkeleton />
        <SectionSkeleton />
        <SectionSkeleton />
        <SectionSkeleton cardHeight={90} />
      </DetailPage>
    );
  return (
    <DetailPage>
      <FareConditionsSection uiStore={prices} onPressFareRule={openFareRules} />
      <FareBenefitsSection uiStore={prices} tripDetailUIStore={tripDetailUIStore} />
      <BaggageAddonSection uiStore={prices} />
      {!viewOnly && <PriceDetailSection uiStore={prices} />}
    </DetailPage>
  );
});
