import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { type CartItems, type Counted, countedLines } from '../../models/booking/cartLines';

/** "2 x Adult, twin room" and what that comes to, for each line on which somebody travels. */
export function LineRows({ items }: { items: CartItems<Counted> }) {
  const { t } = useTranslation();
  return countedLines(items).map(({ key, quantity, label, total }) => (
    <AmountRow key={key} title={`${quantity} x `} subTitle={t(label)} value={amountText(total)} />
  ));
}
