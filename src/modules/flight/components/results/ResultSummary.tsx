/*
 * Binds the summary modal to the cart store, which holds its visibility, flights and quotation.
 * Closing and submitting both go through the store, and submitting then leads on to the booking.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { Flight, type FlightScreenProps } from '../../routes';
import { FlightSelectedSummaryModal } from './FlightSelectedSummaryModal';

type Props = Pick<FlightScreenProps<'FlightSearchResult'>, 'navigation'>;

/** The cart's summary over the list that completed the trip. */
export const ResultSummary = observer(function ResultSummary({ navigation }: Props) {
  const { CartStore } = useStores().FlightRootStore;
  const submit = () => {
    // Read before the summary closes, so closing cannot affect it. Without a reservation the
    // summary closes and the screen stays.
    const reservationId = CartStore.quotation?.reservationId;
    CartStore.toggleSummary(false);
    if (reservationId) navigation.navigate(Flight.BookingInformation, { reservationId });
  };
  return (
    <FlightSelectedSummaryModal
      visible={CartStore.visibleSummary}
      loading={CartStore.isPricing}
      data={CartStore.selectedFlight}
      quotation={CartStore.quotation}
      isSplitFlight={CartStore.isSplitFlight}
      onClose={() => CartStore.toggleSummary(false)}
      onSubmit={submit}
    />
  );
});
