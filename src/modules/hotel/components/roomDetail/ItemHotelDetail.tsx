/*
 * Lays out a single rule or facility: an icon beside its title, and below them an optional value
 * with a second, smaller one after it. It holds no state and translates nothing, so callers pass
 * finished texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import type { FontSize } from '@/common/components/Base/theme/FontManager';
import type { IconSource } from '../sections/HotelImageManager';
import { HotelSectionIcon, WrapIcon } from '../sections/HotelSectionIcon';

type Props = {
  /** A list is shown one text a line. */
  title: string | readonly string[];
  /**
   * The value line is drawn when either this or the right-hand detail is non-empty, so no blank
   * line is left under a plain facility.
   */
  detail?: string;
  detailRight?: string;
  icon?: IconSource;
  /** Wins over `icon`. */
  componenctIcon?: () => ReactNode;
  sizeText?: FontSize;
};

/** A rule or a facility, with its value below. */
export function ItemHotelDetail({ title, detail, detailRight, icon, componenctIcon, sizeText = 'extraSmall' }: Props) {
  // A single title is wrapped in a list and flattened, so both forms take one path: "A" stays "A",
  // and ["A", "B"] becomes two lines. The right-hand detail is nested in the value's text to flow
  // on the same line, which is why spaces, not a margin, part them.
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <WrapIcon>{componenctIcon ? componenctIcon() : <HotelSectionIcon {...icon} />}</WrapIcon>
        <TextStyled size={sizeText} style={styles.title}>
          {[title].flat().join('\n')}
        </TextStyled>
      </View>
      {!!(detail || detailRight) && (
        <TextStyled color="textButton" weight="semibold" size={sizeText} style={styles.detail}>
          {detail}
          {!!detailRight && (
            <TextStyled color="textComplete" weight="semibold" size="small">
              {`  ${detailRight}`}
            </TextStyled>
          )}
        </TextStyled>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingVertical: 2 },
  row: { flexDirection: 'row' },
  title: { flex: 1 },
  detail: { marginLeft: 24 },
});
