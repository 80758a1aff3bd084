/*
 * Shows a deduction in the error colour; `amount` comes in as a positive number, since the minus
 * sign is added here.
 */
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';

/** Something that is taken off. */
export function DiscountRow({ text, amount }: { text: string; amount: number }) {
  return <AmountRow subTitle={text} value={`- ${amountText(amount)}`} color={useTheme().color.typography.textError} />;
}
