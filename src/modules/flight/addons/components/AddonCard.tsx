/*
 * Draws one pressable card with an icon, a title and a line on what was bought. The card keeps no
 * state: the caller passes finished texts and decides what a press does.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { AddonTitleBold } from './AddonTitleBold';

type Props = {
  iconSvg: string;
  titleText: string;
  titleTextStyle?: StyleProp<TextStyle>;
  /**
   * An empty text is replaced by the translated "not selected" one, so callers need no wording of
   * their own for that case.
   */
  detailText: string;
  /**
   * Only colours the detail line; it neither changes the text nor blocks the press.
   */
  selected: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** A kind of extra, and what was bought of it. */
export function AddonCard({ iconSvg, titleText, titleTextStyle, detailText, selected, cardStyle, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Card radiusSize="large" onPress={onPress} style={[styles.card, cardStyle]}>
      <SVGBase xml={iconSvg} />
      <View style={styles.texts}>
        <AddonTitleBold style={titleTextStyle}>{titleText}</AddonTitleBold>
        <TextStyled size="extraSmall" weight="semibold" color={selected ? 'textComplete' : 'textBody'}>
          {detailText || t('flight.add.on.text.not.selected')}
        </TextStyled>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
