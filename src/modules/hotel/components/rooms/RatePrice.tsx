import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { TagKudora } from '@/modules/loyalty/points/components/TagKudora';
import { useHotelScreen } from '../../hook/useHotelScreen';
import { HotelPriceManager } from '../../managers/HotelPriceManager';
import type { ModelRatePlan } from '../../models/rooms/ModelRatePlan';
import { HotelCardPriceInformation } from '../HotelCardPriceInformation';

type Props = { rate: ModelRatePlan };

/** What this traveller pays for a rate, in the same words as on the hotel's card. */
export const RatePrice = observer(function RatePrice({ rate }: Props) {
  const { checkIn, checkOut, numberOfRoom, currency } = useHotelScreen().RoomsListStore.roomList.searchCriteria;
  const { sellingPrice, memberPrice, discount, strikethroughPrice, taxAndFeeIncluded } = rate;
  const { price, type, isIncludeTags } = HotelPriceManager.formatDate(
    { checkIn, checkOut, numberOfRooms: numberOfRoom, totalTax: taxAndFeeIncluded },
    { sellingPrice, memberPrice, discount, strikethroughPrice: strikethroughPrice ?? 0 },
  );
  const { sellingPrice: guestPrice, ...others } = price;
  return (
    <HotelCardPriceInformation
      {...others}
      isAvailability
      price={guestPrice}
      typePrice={type}
      isIncludeTags={isIncludeTags}
      isLogin={useStores().AuthStore.isAuthenticated}
      currency={CurrencyManager.getSymbol(currency)}
    />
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
