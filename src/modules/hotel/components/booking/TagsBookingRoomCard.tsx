/*
 * Lists the facts of a booked room as rows of icon and text. HotelTagsManager picks the tags from
 * those of the room and its cancellation policies, and each becomes a `Tag` coloured by its
 * `type`. The first is kept apart because it shares its row with the link to the room's details.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyledExpired } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { HotelTagsManager } from '../../managers/HotelTagsManager';
import { BooingStatusRoomDetail } from '../../models/booking/bookingEnums';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import type { TagsHotel } from '../../models/rooms/TagsHotel';
import { HotelImageManager } from '../sections/HotelImageManager';
import { CHECKED } from '../tags/TagsRoomCard';
import { RoomDetailLink } from './RoomDetailLink';

type Props = { item: ModelRoomBooking; type: 'confirm' | 'retrieve'; isExpired?: boolean };

/** The main facts of a booked room. On the confirmation the first line also leads to all of them. */
export function TagsBookingRoomCard({ item, type, isExpired }: Props) {
  // What is over or cancelled cannot be cancelled.
  const isOver = isExpired || item.bookingStatus === BooingStatusRoomDetail.CANCELED;
  // With no tags at all `first` is undefined and `others` is empty. The list is made again only
  // for another `item` object or a change of `isOver`, so a room changed in place without either
  // would keep its old tags.
  const [first, ...others] = useMemo(() => {
    // `isOver` governs only the policies. A cancelled room that is not expired loses them but
    // keeps its normal colours, since the tags are greyed by `isExpired` alone.
    const cancellationPolicies = isOver ? [] : item.cancellationPolicies;
    return HotelTagsManager.filterTagsMainRoomRetrieve({ tags: item.tags, cancellationPolicies });
  }, [item, isOver]);
  // The box around the first tag is drawn even without one, as its `flex` is what holds the link
  // at the right edge.
  return (
    <View style={styles.column}>
      <View style={styles.first}>
        <View style={styles.fill}>{first && <Tag tag={first} isExpired={isExpired} />}</View>
        {type === 'confirm' && <RoomDetailLink room={item} />}
      </View>
      {others.map((tag, place) => (
        <Tag key={String(place)} tag={tag} isExpired={isExpired} />
      ))}
    </View>
  );
}

/**
 * Types that are not listed give undefined, which leaves the colour to the text component.
 * 'information' and 'positive' are such types: they colour their icon but not their text.
 */
const TEXT_COLOURS: Record<string, string> = { complete: 'textComplete', alert: 'textError' };

/**
 * The values of the tag fill the placeholders of its text. `currency` is written after the spread,
 * so the symbol replaces the code that came with the tag. `value2` is no part of this choice and
 * gets a smaller line of its own when it is not empty.
 */
function Tag({ tag: { key, keyIcon, type, value }, isExpired }: { tag: TagsHotel; isExpired?: boolean }) {
  const { t } = useTranslation();
  const { icon, typography, dividers } = useTheme().color;
  const iconColours: Record<string, string> = {
    information: icon.fillPrimary,
    positive: icon.fillPrimary,
    complete: icon.complete,
    alert: icon.error,
  };
  // Expiry is tested first and overrules the type. Otherwise a type without an entry falls back to
  // the body colour, so a new type still gets a visible icon.
  const iconColour = isExpired ? dividers.defaultBoarder : (iconColours[type] ?? typography.textBody);
  return (
    <View style={styles.tag}>
      <View style={styles.icon}>
        <SVGBase {...HotelImageManager.get(keyIcon, CHECKED)} width={16} height={16} color={iconColour} />
      </View>
      <View style={styles.fill}>
        <TextStyledExpired
          isExpired={isExpired}
          size="extraBage"
          color={TEXT_COLOURS[type]}
          weight={type === 'complete' ? 'medium' : 'regular'}
        >
          {t(key, { ...value, currency: CurrencyManager.getSymbol(value.currency ?? '') })}
        </TextStyledExpired>
        {!!value.value2 && (
          <TextStyledExpired isExpired={isExpired} size="bage" color="textBody">
            {value.value2}
          </TextStyledExpired>
        )}
      </View>
    </View>
  );
}

/**
 * The icon column is 20 wide for a picture of 16, which leaves 4 before the text and lines up the
 * texts of all rows.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: 4 },
  first: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  fill: { flex: 1 },
  tag: { flexDirection: 'row' },
  icon: { width: 20, paddingTop: 1 },
});
