/*
 * Lays out a heading with an optional link and a card with one row for each text, all with the
 * same picture. CarNotesBlock and CarTermsBlock supply the contents and pass the shared look props
 * through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { CardShadow } from '../cards';
import { useCarStyles } from '../useCarStyles';

export type ListBlockProps = {
  /** The heading stands in the card, not above it. */
  headerInside?: boolean;
  /**
   * Greys the icons and texts; the heading and the link stay as they are.
   */
  cancel?: boolean;
};

type Props = ListBlockProps & {
  title: string;
  link?: ReactNode;
  picture: string;
  color: string;
  /**
   * Each text is its own React key, so the texts of one list must differ.
   */
  texts: readonly string[];
};

/** A heading, and a card of short texts that each have an icon. */
export function ListBlock({ title, link, picture, color, texts, headerInside, cancel }: Props) {
  const { icon } = useTheme().color;
  const car = useCarStyles();
  // Built once and placed in exactly one of two spots, above the card or inside it.
  const header = (
    <View style={car.row}>
      <Title type="normal" text={title} style={car.fill} />
      {link}
    </View>
  );
  return (
    <View>
      {!headerInside && header}
      <CardShadow style={headerInside && styles.alone}>
        {headerInside && header}
        {texts.map((text) => (
          <View key={text} style={car.row}>
            <SVGBase xml={picture} width={20} height={20} color={cancel ? icon.disable : color} />
            <Text style={[car.fill, cancel && car.grey]}>{text}</Text>
          </View>
        ))}
      </CardShadow>
    </View>
  );
}

/**
 * Takes away the card's top margin of 12, which is there to part it from a heading above.
 */
const styles = StyleSheet.create({ alone: { marginTop: 0 } });
