/*
 * Turns the offered plans into boxes of benefits. The offers are reduced to their plans, repeats
 * and plans without a description are dropped, and each remaining description is split into lines
 * with a tick. It holds no state, and no plan left means nothing is drawn.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SSRDetail } from '../../models/SSRDetail';

/** The benefits of the plans on offer: a box for the first plan of each name, if it tells of any. */
export function GuideList({ offers }: { offers: readonly SSRDetail[] }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { complete } = useTheme().color.icon;
  // `find` returns the first plan of a name, so of A, B, A the third is dropped. If the first A
  // has no description, A gets no box even when a later one has. A description such as "x;;y;"
  // gives two lines, x and y, since empty pieces are filtered out.
  const plans = offers.map(({ ssr }) => ssr.structure);
  return plans
    .filter((plan) => plan.description && plans.find(({ name }) => name === plan.name) === plan)
    .map(({ name, description }) => (
      <View key={name} style={styles.box}>
        <Title text={`${name} ${t('flight.add.on.trip.protection')}`} />
        {description
          .split(';')
          .filter(Boolean)
          .map((benefit) => (
            <View key={benefit} style={styles.line}>
              <SVGBase xml={ImageManager.v2.icon20.Check_Fill_20px} color={complete} />
              <TextStyled size="extraSmall" style={styles.benefit}>
                {t(benefit)}
              </TextStyled>
            </View>
          ))}
      </View>
    ));
}

const useStyles = themedStyles(({ background }) => ({
  box: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: background.whiteOverlay },
  line: { flexDirection: 'row', gap: 8 },
  benefit: { flex: 1, marginVertical: 0 },
}));
