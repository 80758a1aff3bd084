/*
 * Turns the parts of a car's bill into rows of one shape: PriceInfoCar draws a single row, and the
 * two list components map price lines onto it.
 */
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { lineTotal, type PriceLine } from '../../models/PricedCar';
import { amountText, daysText, discountTitle } from '../carTexts';

type Props = {
  /** The number of units. */
  amount?: number;
  name: string;
  /**
   * Adds the days in brackets behind the name and leaves the price as it is; 0 or absent shows the
   * name alone.
   */
  amountDay?: number;
  /** Negative for a discount. */
  price: number;
  currency: string;
  /**
   * Changes the colour only; the caller gives the minus sign.
   */
  discount?: boolean;
};

/** A line of a car's bill. */
export function PriceInfoCar({ amount, name, amountDay, price, currency, discount }: Props) {
  const { typography } = useTheme().color;
  return (
    <AmountRow
      title={amount ? `${amount} x ` : undefined}
      subTitle={amountDay ? `${name} (${daysText('car.rental.numberDay', amountDay)})` : name}
      value={amountText(price, currency)}
      color={discount ? typography.textError : undefined}
    />
  );
}

/**
 * The price is that of the whole line: a quantity of 2 prints "2 x " beside lineTotal(line).
 */
export const AddOnLines = ({ lines }: { lines: readonly PriceLine[] }) =>
  lines.map((line) => (
    <PriceInfoCar
      key={line.key + line.title}
      amount={line.quantity}
      name={line.title}
      price={lineTotal(line)}
      currency={line.currencyCode}
    />
  ));

/**
 * A discount's amount is stored without a sign and negated here: 200 becomes -200.
 */
export const DiscountLines = ({ lines }: { lines: readonly PriceLine[] }) =>
  lines.map((line) => (
    <PriceInfoCar
      key={line.key + line.title}
      discount
      name={discountTitle(line)}
      price={-line.amount}
      currency={line.currencyCode}
    />
  ));
