/*
 * Shows the price of the open offer and, on submit, hands the offer to the result store, which
 * decides whether the trip is complete. A complete trip goes into the cart; otherwise the result
 * list opens again for the return leg. The bar is absent without an offer or in view-only mode.
 */
import { observer } from 'mobx-react-lite';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { signInForMemberPrices } from '../../managers/signInForMemberPrices';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { Flight, type FlightScreenProps } from '../../routes';

type Props = Pick<FlightScreenProps<'FlightDetail'>, 'navigation'> & { leg: JourneyDirectionEnum };

/** What the offer costs today, and the way to choose it. */
export const DetailPriceBar = observer(function DetailPriceBar({ navigation, leg }: Props) {
  const { AuthStore, FlightRootStore } = useStores();
  const { FlightDetailUIStore: detail, FlightSearchResultUIStore: results, CartStore } = FlightRootStore;
  const { t } = useTranslation();
  const offer = detail.store.searchResult;
  if (!offer || detail.viewOnly) return null;
  const { isLoading, priceBarMetadata: price, kudoraMetadata: memberPrice } = detail.priceDetailUIStore;
  // A finished load without a price still counts as unpriced, so the bar stays in its loading look
  // and can't be submitted.
  const isPriced = !isLoading && !!price;

  // The order matters: the choice is stored first, then the detail is popped, so that the return
  // list takes its place instead of lying on top of it. Once popped, the screen has lost focus,
  // and that is what the check for a second tap relies on.
  const choose = () => {
    if (!navigation.isFocused()) return; // a second tap
    const isComplete = results.onSelectFlight(offer, leg);
    navigation.pop();
    if (isComplete) void results.addToCart();
    else
      navigation.push(Flight.FlightSearchResult, {
        leg: JourneyDirectionEnum.RETURN,
        title: t('flight.nav.title.return'),
      });
  };
  // Signed-in users get no handler, so the member price is shown to them without the sign-in
  // action.
  const signIn = AuthStore.isAuthenticated ? undefined : () => signInForMemberPrices(navigation);
  return (
    <MainPriceBar
      dataContent={{ value: price?.price, subValue: price?.subTitle, currency: price?.currency }}
      loading={!isPriced}
      disabledSubmit={!isPriced || CartStore.isPricing}
      useTopContent={!!memberPrice}
      dataPromotion={memberPrice && { ...memberPrice, onPress: signIn }}
      onSubmit={choose}
    />
  );
});
