/*
 * Draws a room's facilities as one headed panel per group, with an icon and a translated label for
 * each item. The look given by the caller is spread onto each group, so they all match.
 */
import { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelFacilityActivityRoom } from '../../models/rooms/ModelFacilityActivityRoom';
import { DetailGroup, detailIcon, type GroupLook } from './DetailGroup';
import { ItemHotelDetail } from './ItemHotelDetail';

type Props = GroupLook & { facilityActivity: readonly ModelFacilityActivityRoom[] };

/** A group whose heading has no label is left out. */
export function Facilities({ facilityActivity, ...look }: Props) {
  const { t } = useTranslation();
  // Only headings are checked for a label, not the items under them. Item keys serve as React keys
  // and so must differ within a group.
  return facilityActivity
    .filter(({ headerKey }) => Translations.exists(headerKey))
    .map(({ headerKey, items }, place) => (
      <DetailGroup key={String(place)} title={t(headerKey)} {...look}>
        {items.map(({ key, keyIcon }) => (
          <ItemHotelDetail key={key} icon={detailIcon(keyIcon)} title={t(key)} sizeText="bage" />
        ))}
      </DetailGroup>
    ));
}
