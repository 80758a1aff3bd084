/*
 * Prices a cart as one block for each journey, then rows for what belongs to the whole booking:
 * taxes, fees, coupon and points. Fares, extras and fare discounts are left to the journey blocks,
 * which get the same store. As an observer it renders again when the observable store fields that
 * it read change.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import type { CartStore } from '../../stores/booking/CartStore';
import { FlightTotalAmountJourney } from './FlightTotalAmountJourney';

type Props = { cartStore: CartStore; currency: string };

/** What the flights of the cart cost, journey by journey, and what comes on top or off. */
export const FlightTotalAmountBreakdown = observer(function FlightTotalAmountBreakdown({ cartStore, currency }: Props) {
  const { t } = useTranslation();
  const { typography } = useTheme().color;
  const { cartModels, isSplitFlight, reservation, coupon, kudoraPoint } = cartStore;
  // Amounts stay positive here; isOff brings the minus sign and the colour at drawing time, so a
  // coupon of 300 reads "-300" and the currency. The filter drops rows of zero, so without a
  // reservation there are no tax and fee rows.
  const rows = [
    { label: t('flight.tax.and.fee'), amount: reservation?.totalTax ?? 0 },
    { label: t('flight.processing.fee'), amount: reservation?.totalFee ?? 0 },
    {
      label: t('flight.coupon.use.text', { value: [coupon.code].flat().join(', ') }),
      amount: coupon.discount,
      isOff: true,
    },
    {
      label: t('flight.kudora.use.text', { value: moneyText(kudoraPoint.pointToUse) }),
      amount: kudoraPoint.discount,
      isOff: true,
    },
  ].filter(({ amount }) => amount > 0);
  // An end of undefined keeps every journey.
  return (
    <View style={{ gap: 12 }}>
      {/* One fare for both journeys has one price. */}
      {cartModels.slice(0, isSplitFlight ? 1 : undefined).map((journey) => (
        <FlightTotalAmountJourney
          key={journey.journeyIndex}
          journey={journey}
          currency={currency}
          cartStore={cartStore}
        />
      ))}
      {rows.length > 0 && <Divider />}
      {rows.map(({ label, amount, isOff }) => (
        <AmountRow
          key={label}
          subTitle={label}
          value={`${isOff ? '-' : ''}${moneyText(amount)} ${currency}`}
          color={isOff ? typography.textError : undefined}
        />
      ))}
    </View>
  );
});
