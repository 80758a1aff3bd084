/*
 * Shows the tour from the stores as a card under a heading with its length. A press on the card
 * hands the tour's ID to `openDetail` and asks for the read-only detail.
 */
import { useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import type { TourParams } from '../../routes';
import { TourHeading } from './TourHeading';
import { TourShowcaseCard } from './TourShowcaseCard';

type Props = { openDetail: (params: TourParams['TourDetailReadonly']) => void };

/** The tour that is being booked, as it stood when the screen opened. */
export function ChosenTour({ openDetail }: Props) {
  const { TourCart, TourDetail } = useStores().TourRootStore;
  const { t } = useTranslation();
  // The function runs at the first render only. Later changes to the cart or the detail store do
  // not reach this card until it is mounted again.
  const [{ tour, showcase }] = useState(() => ({ tour: TourDetail.data, showcase: TourCart.showcase }));
  const duration = t('tour.day.night.text', { day: tour?.numDay, night: tour?.numNight });
  return (
    <Section>
      <TourHeading title={t('tour.booking.state.first.title')} duration={duration} />
      <TourShowcaseCard {...showcase} onPress={() => openDetail({ tour_id: tour?.tourID ?? '', readonly: true })} />
    </Section>
  );
}
