/*
 * Picks the available baggage entries out of the first segment of the first journey and lists them
 * in a card. Two stores have to be ready for it: the price store must hold a reservation and the
 * trip store a segment.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { FacilityEnum } from '../../models/detail/FacilityEnum';
import type { PriceDetailUIStore } from '../../stores/detail/PriceDetailUIStore';
import type { TripDetailUIStore } from '../../stores/detail/TripDetailUIStore';
import { DetailSection } from './DetailSection';
import { FacilityRow } from './FacilityRow';

type Props = { uiStore: PriceDetailUIStore; tripDetailUIStore: TripDetailUIStore };

/** The free baggage of the first flight, once it is known. */
export const FareBenefitsSection = observer(function FareBenefitsSection({ uiStore, tripDetailUIStore }: Props) {
  const { t } = useTranslation();
  const flight = tripDetailUIStore.journeyUIStores[0]?.uiSegments[0];
  // The type check covers a missing segment too, and it narrows the segment to the kind that
  // carries facilities, which the filter below needs.
  if (!uiStore.store.detailStore.reservation || flight?.type !== 'traveling') return null;
  const baggage = flight.availableFacilityMetadata.filter(
    ({ type, available }) => type === FacilityEnum.BAGGAGE && available,
  );
  // Leaves out the whole card, so no title stands over an empty box.
  if (baggage.length === 0) return null;
  return (
    <DetailSection title={t('flight.detail.fare.detail.benefits.title')}>
      {baggage.map(({ text, icon }) => (
        <FacilityRow key={text} text={text} icon={icon} />
      ))}
    </DetailSection>
  );
});
