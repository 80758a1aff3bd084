import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { useStores } from '@/common/functions/hook/useStores';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { TagKudora } from '@/modules/loyalty/points/components/TagKudora';
import { useHotelScreen } from '../../hook/useHotelScreen';
import { HotelPriceManager } from '../../managers/HotelPriceManager';
import { priceToPay } from '../../models/priceInfo';
import type { ModelRatePlan } from '../../models/rooms/ModelRatePlan';
import { HotelCardPriceInformation } from '../HotelCardPriceInformation';

type Props = { rate: ModelRatePlan };

/** The amounts as they are shown, for the stay that the rooms were asked for with. */
function useShownPrice(rate: ModelRatePlan) {
  const { checkIn, checkOut, numberOfRoom, currency } = useHotelScreen().RoomsListStore.roomList.searchCriteria;
  const { sellingPrice, memberPrice, discount, strikethroughPrice, taxAndFeeIncluded } = rate;
  const shown = HotelPriceManager.formatDate(
    { checkIn, checkOut, numberOfRooms: numberOfRoom, totalTax: taxAndFeeIncluded },
    { sellingPrice, memberPrice, discount, strikethroughPrice: strikethroughPrice ?? 0 },
  );
  return { ...shown, currency };
}

/** "฿1,720": what this traveller pays. Its reader must be an observer. */
export function useRatePriceText(rate: ModelRatePlan): string {
  const { price, currency } = useShownPrice(rate);
  return priceText(priceToPay(price, useStores().AuthStore.isAuthenticated), currency);
}

/** What this traveller pays for a rate, in the same words as on the hotel's card. `subject` is the rate when absent. */
export const RatePrice = observer(function RatePrice({ rate, subject = rate.rateName }: Props & { subject?: string }) {
  const { isOutdated } = useHotelScreen().RoomsListStore;
  const { price, type, isIncludeTags, currency } = useShownPrice(rate);
  const { sellingPrice: guestPrice, ...others } = price;
  return (
    <View style={isOutdated && styles.outdated}>
      <HotelCardPriceInformation
        {...others}
        isAvailability
        price={guestPrice}
        typePrice={type}
        isIncludeTags={isIncludeTags}
        isLogin={useStores().AuthStore.isAuthenticated}
        currency={CurrencyManager.getSymbol(currency)}
        subject={subject}
      />
    </View>
  );
});

/** What points can take off a rate. */
export const RateTagKudora = observer(function RateTagKudora({ rate }: Props) {
  const { currency } = useHotelScreen().RoomsListStore.roomList.searchCriteria;
  const { isAuthenticated } = useStores().AuthStore;
  if (!rate.isKudora) return null;
  return (
    <TagKudora isAuthenticated={isAuthenticated} maxKudoraDiscount={rate.maxKudoraDiscount} currencyName={currency} />
  );
});

const styles = StyleSheet.create({ outdated: { opacity: 0.3 } });
