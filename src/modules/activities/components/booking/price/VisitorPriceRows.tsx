import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { type BookedItem, listPrice, visitorGroups } from '../../../models/booking/BookedItem';
import { visitor_name_label } from '../../../models/booking/visitorLabels';

/** An item's list price, by kind of visitor. */
export const VisitorPriceRows = ({ item }: { item: BookedItem }) =>
  visitorGroups(item).map(({ key, row, count }) => (
    <AmountRow
      key={key}
      title={`${count} x `}
      subTitle={visitor_name_label(row)}
      value={amountText(count * listPrice(row))}
    />
  ));
