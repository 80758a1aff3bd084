import { capitalized } from '@/core/locale/capitalized';
import { rowKey, type ShownItem } from './BookedItem';
import { getPaxTypeLabel } from './visitorLabels';

/** "Adult 2", counted within the price row, after the market where there is one. */
export function slotNames({ visitors }: Pick<ShownItem, 'visitors'>): readonly string[] {
  return visitors.map(({ row }, position) => {
    const number = visitors.slice(0, position + 1).filter((each) => rowKey(each.row) === rowKey(row)).length;
    const market = row.requiredTarget?.name ? `(${capitalized(row.requiredTarget.name)}) ` : '';
    return `${market}${getPaxTypeLabel(row.paxType)} ${number}`;
  });
}
