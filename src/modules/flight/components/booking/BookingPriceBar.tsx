import { observer } from 'mobx-react-lite';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';

type Props = { disabled?: boolean; onSubmit: () => void };

/** The way on from a step of a booking, with what it costs. A press on the amount opens the sheet that explains it. */
export const BookingPriceBar = observer(function BookingPriceBar({ disabled, onSubmit }: Props) {
  const { CartStore } = useStores().FlightRootStore;
  const { priceBarMetadata: price, promotionMetadata, visibleTotalAmount } = CartStore;
  return (
    <MainPriceBar
      disabledSubmit={disabled}
      onSubmit={onSubmit}
      dataContent={
        price && {
          value: price.totalPrice,
          subValue: price.title,
          currency: price.currency,
          visibled: visibleTotalAmount,
          onPress: () => {
            CartStore.visibleTotalAmount = !visibleTotalAmount;
          },
        }
      }
      dataPromotion={promotionMetadata}
      useTopContent={!!promotionMetadata}
    />
  );
});
