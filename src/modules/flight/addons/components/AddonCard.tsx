import { StyleSheet, View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { AddonTitleBold } from './AddonTitleBold';

type Props = { iconSvg: string; titleText: string; detailText: string; selected: boolean; onPress: () => void };

/** A kind of extra, and what was bought of it. */
export function AddonCard({ iconSvg, titleText, detailText, selected, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Card radiusSize="large" onPress={onPress} style={styles.card}>
      <SVGBase xml={iconSvg} />
      <View style={styles.texts}>
        <AddonTitleBold>{titleText}</AddonTitleBold>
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
