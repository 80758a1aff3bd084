/*
 * Draws a room's tags as bordered labels that wrap onto new lines. Each tag's value fills in its
 * translated text, and its type sets the label's mode.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TagsHotel } from '../../models/rooms/TagsHotel';
import { HotelImageManager } from '../sections/HotelImageManager';
import { TagRoomLine } from '../tags/TagRoomLine';

/**
 * The right-hand icon is optional. Keys go by position, so the same tag may occur twice.
 */
export function TagsRoomDetail({ tags }: { tags: readonly (TagsHotel & { readonly keyIconRight?: string })[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.lines}>
      {tags.map(({ key, value, type, keyIcon, keyIconRight }, place) => (
        <TagRoomLine
          key={String(place)}
          isBorder
          mode={type}
          text={t(key, value)}
          icon={HotelImageManager.get(keyIcon)}
          iconRight={HotelImageManager.get(keyIconRight)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 } });
