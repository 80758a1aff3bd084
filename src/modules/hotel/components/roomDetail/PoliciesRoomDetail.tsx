/*
 * Draws a room's policies as headed panels, one for each policy, with a line for each item. An
 * item's two values are first joined into one text, by a special rule for reception times.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import { CHECK_IN_TIMES, CHECK_OUT_TIMES, dottedRangeText } from '../../models/content/stayTimes';
import type { ModelItemPolicy, ModelPolicy } from '../../models/roomDetail/ModelPolicy';
import { DetailGroup, detailIcon, type GroupLook } from './DetailGroup';
import { ItemHotelDetail } from './ItemHotelDetail';

/**
 * These item keys have their values written as a time range, each with its own label.
 */
const TIME_LABELS = new Map([
  ['PROPERTY.POLICY_RECEPTION_SERVICES.CHECK_IN', CHECK_IN_TIMES],
  ['PROPERTY.POLICY_RECEPTION_SERVICES.CHECK_OUT', CHECK_OUT_TIMES],
]);

/**
 * Equal values are written once: "20" and "20" give "20", while "20" and "30" give "20 - 30".
 * Times skip this and hand both values over unchanged.
 */
function detailOf({ key, value1, value2 }: ModelItemPolicy): string {
  const second = value2 === value1 ? '' : value2;
  const label = TIME_LABELS.get(key);
  if (label) return dottedRangeText(label, value1, value2);
  return second ? `${value1} - ${second}` : value1;
}

/**
 * Items of the payment policy show their title alone, without values.
 */
export function PoliciesRoomDetail({ policyList, ...look }: GroupLook & { policyList: readonly ModelPolicy[] }) {
  const { t } = useTranslation();
  return policyList.map(({ headerKey, items }) => (
    <DetailGroup key={headerKey} title={t(headerKey)} {...look}>
      {items.map((item, place) => (
        <ItemHotelDetail
          key={String(place)}
          icon={detailIcon(item.keyIcon)}
          title={t(item.key)}
          detail={headerKey === 'POLICY_PAYMENT' ? undefined : detailOf(item)}
        />
      ))}
    </DetailGroup>
  ));
}
