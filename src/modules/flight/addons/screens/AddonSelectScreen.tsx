/*
 * Shows the offers of one kind for the passenger and direction given in the route's parameters. A
 * tap hands the offer to the kind's store, while the marked picks are read from
 * `passengerDetailClone`, so the list follows the shared state and keeps none of its own. The bar
 * below submits the store and leaves.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SSRModel } from '../../models/booking/SSRModel';
import { kindPictures, type TabbedKind } from '../components/kindPictures';
import { OfferList } from '../components/OfferList';
import { ProductPriceBar } from '../components/ProductPriceBar';
import { useAddons } from '../components/useAddons';
import type { AddonSelectParams } from '../routes';

/** One passenger's offers of a kind, on a screen of their own. */
export const AddonSelectScreen = observer(function AddonSelectScreen({ kind }: { kind: TabbedKind }) {
  const addons = useAddons();
  const navigation = useNavigation();
  // The cast checks nothing at run time: whoever navigates here has to pass all the required
  // parameters.
  const { booking_info, passenger_id, flight_type, allow_mock, mock_data } = useRoute().params as AddonSelectParams;
  const store = addons.addonItemUIStore[kind];
  // With `allow_mock` the passenger's own offers are ignored, even when `mock_data` is empty.
  const offers = allow_mock
    ? mock_data.map((structure) => new SSRModel(structure))
    : booking_info.availableSSRsToPurchaseGroupedByCategory[kind];
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <OfferList
        offers={offers ?? []}
        picks={addons.passengerDetailClone.get(passenger_id)?.choices(flight_type)[kind] ?? []}
        columns={kind === 'MEAL' ? 1 : 3}
        picture={kindPictures(kind).cell}
        onPick={(offer) => store?.onSelectitem(flight_type, booking_info.passenger, offer)}
      />
      <ProductPriceBar
        dataContent={addons.productPriceData(kind)}
        onSubmit={() => {
          // A second tap while the screen is already closing would submit twice and go back one
          // screen too far.
          if (!navigation.isFocused()) return;
          // Not awaited: the screen closes at once while the submit goes on.
          void store?.onSubmit();
          navigation.goBack();
        }}
      />
    </SafeAreaWrapperContent>
  );
});
