/*
 * Lists up to three deductions in one box, each as a negative amount in the error colour. It only
 * displays them; the total is not touched here.
 */
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import type { PriceBreakdown } from '../../../models/booking/PriceBreakdown';

type Props = { prices: PriceBreakdown; labels: BookingLabels['price']; caption?: string };

/** What is taken off the list price; nothing when nothing is. */
export function DiscountRows({ prices: { WNDdiscount, kudora, coupon }, labels, caption }: Props) {
  const { t } = useTranslation();
  const { textError } = useTheme().color.typography;
  // Returning early avoids an empty box with a caption. Points and coupons count by being present,
  // so one with a discount of zero still gets its row.
  if (WNDdiscount <= 0 && !kudora && !coupon) return null;
  // Expects a positive amount, as the minus sign is written here: 50 is shown as `- ` followed by
  // the text for 50.
  const row = (text: string, amount: number) => (
    <AmountRow subTitle={text} value={`- ${amountText(amount)}`} color={textError} />
  );
  return (
    <PriceBox caption={caption}>
      {WNDdiscount > 0 && row(t(labels.ownDiscount), WNDdiscount)}
      {kudora &&
        row(t(labels.points, { value: NumberFormat.numberWithCommas(kudora.pointToUse, false) }), kudora.discount)}
      {coupon && row(`${t(labels.coupon)} ${coupon.codes.join(', ')}`, coupon.discount)}
    </PriceBox>
  );
}
