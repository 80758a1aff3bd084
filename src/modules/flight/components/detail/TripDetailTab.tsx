/*
 * Shows a trip in one of three states: an error with a retry, a drawn placeholder, or the loaded
 * journeys, each with a banner followed by its parts in order. Flights go to TravelSegmentView and
 * the other parts to StopPointCard.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Circle, Rect, Skeleton } from '@/platform/views/Skeleton';
import { DetailPage, type DetailTabProps } from './DetailPage';
import { FlightInformationBanner } from './FlightInformationBanner';
import { StopPointCard } from './StopPointCard';
import { INDENT, TravelSegmentView } from './TravelSegmentView';

/** Every flight and every stop. */
export const TripDetailTab = observer(function TripDetailTab({ stores }: DetailTabProps) {
  const { tripDetailUIStore: trip, store } = stores.FlightRootStore.FlightDetailUIStore;
  // Called before the failure branch returns, as React hooks must run in the same order on each
  // render.
  const { t } = useTranslation();
  if (trip.hasFailed)
    return (
      <DetailPage>
        <LoadFailed
          title={t('flight.detail.trip.failed')}
          onRetry={() => trip.fetchMissing(store.searchResult?.bookingKey ?? '')}
        />
      </DetailPage>
    );
  // A flight is told whether another part follows it. With flight, stop, flight, n is 0, 1, 2: the
  // first flight gets 0 < 2, true, and leaves its arrival to the stop; the last gets 2 < 2, false,
  // and draws its own.
  return (
    <DetailPage>
      {trip.isLoading ? (
        <JourneySkeleton />
      ) : (
        trip.journeyUIStores.map(({ journeyIndex, headerJourney, uiSegments }) => (
          <View key={journeyIndex} style={styles.journey}>
            <FlightInformationBanner {...headerJourney} />
            {uiSegments.map((part, n) =>
              part.type === 'traveling' ? (
                <TravelSegmentView key={String(n)} uiStore={part} hasStopPoint={n < uiSegments.length - 1} />
              ) : (
                <StopPointCard key={String(n)} uiStore={part} />
              ),
            )}
          </View>
        ))
      )}
    </DetailPage>
  );
});

function JourneySkeleton() {
  const width = CM.screenWidth() - MAIN_PADDINGHORIZONTAL_LR;
  // Shared shapes that mimic a loaded flight: text starts at INDENT, beside a circle 32 wide like
  // the logo. Each copy adds its own y; the first block runs from 108 to 172, which leaves 8
  // before the next at 180.
  const text = { x: INDENT, height: 22, rx: 6 };
  const block = { x: INDENT, width: width - INDENT, height: 64, rx: 6 };
  return (
    <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={600}>
      <Rect x={0} y={0} width={width} height={36} rx={6} />
      <Circle cx={16} cy={68} r={16} />
      <Rect {...text} y={50} width={width - INDENT} />
      <Rect {...text} y={76} width={0.6 * width} />
      <Rect {...block} y={108} />
      <Rect {...block} y={180} />
      <Rect {...text} y={256} width={width - INDENT} />
      <Rect {...text} y={282} width={0.6 * width} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({ journey: { gap: 12 } });
