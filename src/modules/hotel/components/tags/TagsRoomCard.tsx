/*
 * Turns tags from the data into `TagRoom` rows, choosing the icons by the tag's key and the
 * colours by its type. The list uses positions as React keys, so two equal tags do not clash.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TagsHotel } from '../../models/rooms/TagsHotel';
import { HotelImageManager } from '../sections/HotelImageManager';
import { TagRoom } from './TagRoom';

/**
 * The last choice for the left icon, after the tag's own key and `keyIcon`; the right icon is
 * given no such substitutes.
 */
export const CHECKED = 'default.v2.icon16.Check_Fill_16px';

/**
 * Takes the translator as an argument, so it also works outside a component.
 */
export const tagText = (tag: TagsHotel, t: typeof Translations.t): string =>
  tag.isTranslateInCMS ? t(tag.key, tag.value) : tag.text;

export function Tags({ itemsIncluded: tag, style }: { itemsIncluded: TagsHotel; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <TagRoom
      icon={HotelImageManager.get(tag.key, [tag.keyIcon, CHECKED])}
      iconRight={HotelImageManager.get(tag.key)}
      mode={tag.type}
      text={tagText(tag, t)}
      style={style}
    />
  );
}

type Props = { itemsIncludeds: readonly TagsHotel[]; style?: StyleProp<ViewStyle> };

/** Tags under one another. */
export const TagsRoomCard = ({ itemsIncludeds, style }: Props) => (
  <View style={style}>
    {itemsIncludeds.map((tag, place) => (
      <Tags key={String(place)} itemsIncluded={tag} />
    ))}
  </View>
);
