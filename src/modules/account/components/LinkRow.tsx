/*
 * Draws one pressable line: an optional icon, the title with its notes below, and a picture at the
 * right edge. It keeps no state, and texts are drawn as given, so callers translate them first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';

type Props = {
  title: string;
  /** Quiet lines below the title; empty ones are left out. */
  notes?: readonly (string | undefined)[];
  /** Stands before the texts. */
  icon?: ReactNode;
  weight?: 'semibold' | 'bold';
  /**
   * SVG markup that takes the place of the usual right arrow.
   */
  chevron?: string;
  /**
   * Stops presses and tells screen readers so; the colours set here stay the same.
   */
  disabled?: boolean;
  onPress: () => void;
};

/** A line of a card that leads on. */
export function LinkRow({ title, notes = [], icon, weight = 'semibold', chevron, disabled, onPress }: Props) {
  // `filter(Boolean)` drops undefined and empty notes, so ['', 'A', undefined] draws one line. The
  // text is also the key, so the notes of a row must differ from each other.
  return (
    <Touchable disabled={disabled} aria-disabled={disabled} onPress={onPress} style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <TextStyled size="textSmall" weight={weight}>
          {title}
        </TextStyled>
        {notes.filter(Boolean).map((note) => (
          <TextStyled key={note} size="extraSmall" color="textBody">
            {note}
          </TextStyled>
        ))}
      </View>
      <SVGBase xml={chevron ?? ImageManager.v2.icon16.Right_16px} color={ColorManager.black} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  texts: { flex: 1 },
});
