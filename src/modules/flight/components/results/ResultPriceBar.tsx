/*
 * Shows the price of the offer selected on a leg in a MainPriceBar, with a button to go on. As an
 * observer it appears and changes with the selection in the result store. Pressing on is left to
 * the caller's `onSubmit`.
 */
import { observer } from 'mobx-react-lite';
import type { PriceContent } from '@/common/components/UI/priceBars/MainContentPriceBar';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FlightNavigation } from '../../managers/signInForMemberPrices';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

/**
 * `navigation` serves no press in this bar; it is passed to the store when the member price is
 * asked for.
 */
type Props = {
  leg: JourneyDirectionEnum;
  navigation: FlightNavigation;
  /** Gets the amount's view. */
  price: PriceContent['view'];
  onSubmit: () => void;
};

/** The price of the offer that is chosen for a leg, and the way on. */
export const ResultPriceBar = observer(function ResultPriceBar({ leg, navigation, price, onSubmit }: Props) {
  const { FlightSearchResultUIStore: results } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const offer = results.selectedOn(leg);
  // Without a selection there is no bar. The hooks above have to stay before this return.
  if (!offer) return null;
  // Without a member price the part above the price is switched off.
  const memberPrice = results.promotionMetadata(leg, navigation);
  // The tax goes into the line below the amount, in the same currency, and the offer's display
  // mode is given to the translation as its context.
  const { sellingPrice, tax } = offer.sellingPriceAndTaxWithGimmick;
  const currency = offer.fareDetail.currency.code;
  return (
    <MainPriceBar
      dataContent={{
        value: NumberFormat.numberWithCommas(sellingPrice),
        currency,
        view: price,
        subValue: t('flight.price.bar.sub.value', {
          context: offer.priceDisplayMode,
          tax: `${NumberFormat.numberWithCommas(tax)} ${currency}`,
        }),
      }}
      useTopContent={!!memberPrice}
      dataPromotion={memberPrice}
      onSubmit={onSubmit}
    />
  );
});
