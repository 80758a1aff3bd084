/*
 * Shows for the journey selected in the price store whether extra baggage is on offer, together
 * with the airline, cabin and route it applies to. The reservation comes from the detail store
 * behind the UI store, and nothing is drawn until it and the journey exist. One translated verdict
 * serves both the note under the title and the card, so the two can't disagree.
 */
import { observer } from 'mobx-react-lite';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PriceDetailUIStore } from '../../stores/detail/PriceDetailUIStore';
import { DetailSection } from './DetailSection';
import { TicketVerdict } from './TicketVerdict';

/** Whether more baggage can be bought. */
export const BaggageAddonSection = observer(function BaggageAddonSection({ uiStore }: { uiStore: PriceDetailUIStore }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { reservation } = uiStore.store.detailStore;
  // The index may point past the loaded journeys, so the result is checked before use.
  const journey = reservation?.journeys[uiStore.journeyIndex];
  if (!reservation || !journey) return null;
  const { splittedFlight: flight, availableBaggage } = journey;
  // One entry for each segment of the first leg, in flying order; an airline that flies two
  // segments is listed twice.
  const airlines = flight.legOne.airlineSegment.map(({ flightDetail }) => flightDetail.airlineModel);
  // Is false for a leg of one segment, and filter(Boolean) below then leaves it out of the joined
  // line.
  const others = airlines.length > 1 && t('flight.search.airline.others');
  const verdict = t(
    availableBaggage ? 'flight.detail.fare.detail.available' : 'flight.detail.fare.detail.not.available',
  );
  return (
    <DetailSection
      title={t('flight.detail.fare.detail.baggage.addon.title')}
      note={<Text style={styles.text}>{`${t('flight.detail.fare.detail.baggage.sub.title')} ${verdict}`}</Text>}
    >
      <TicketVerdict
        airlineImage={airlines.flatMap(({ primaryIconUrl }) => primaryIconUrl || [])}
        allow={availableBaggage}
        text={verdict}
      >
        <Text style={styles.text}>
          {[flight.airline.name, others, reservation.cabinClassString].filter(Boolean).join(' ')}
        </Text>
        <Text style={styles.route}>{`${flight.from} - ${flight.to}`}</Text>
      </TicketVerdict>
    </DetailSection>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  text: { fontSize: FontManager.extraSmall, color: typography.textBody },
  route: { fontSize: FontManager.extraSmall, color: typography.textPrimary },
}));
