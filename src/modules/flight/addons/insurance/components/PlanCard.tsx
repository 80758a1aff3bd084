/*
 * Draws one plan in two parts under a divider: picture, name and price per traveller above, the
 * amounts it pays below. Everything comes from the `plan` passed in, and the card neither selects
 * the plan nor changes it. The policy button hands its address to `openDocument`, which opens web
 * pages and ignores other schemes such as `tel:`.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { openDocument } from '@/core/navigation/openDocument';
import type { SSRModel } from '../../../models/booking/SSRModel';
import { AddonTitleBold } from '../../components/AddonTitleBold';
import { priceOf } from '../../models/addonTexts';

/** A plan: what it costs one traveller, and what it pays. */
export function PlanCard({ plan }: { plan: SSRModel }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Colours the tick beside the name.
  const { textComplete } = useTheme().color.typography;
  // An empty `urlReference` leaves out the policy button. Coverages with an amount of 0 or less
  // are left out too, so amounts of 5000, 0 and 200 give two lines. The amounts carry the plan's
  // `currency`, and `key` serves both as the React key and as the text to translate.
  const { name, icon, currency, urlReference, coverages } = plan.structure;
  return (
    <Card testID="plan" style={styles.card}>
      <View style={styles.row}>
        <CachedImage source={{ uri: icon }} style={styles.picture} />
        <View style={styles.product}>
          <AddonTitleBold numberOfLines={1} style={styles.name}>
            {name}
          </AddonTitleBold>
          <SVGBase xml={ImageManager.v2.icon16.Check_Fill_16px} color={textComplete} />
        </View>
        <View style={styles.priceBox}>
          <AddonTitleBold style={styles.price}>{priceOf(plan)}</AddonTitleBold>
          <TextStyled size="bage" color="textBody">{`/ ${t('flight.common.traveler', { count: 1 })}`}</TextStyled>
        </View>
      </View>
      <Divider />
      <View style={styles.row}>
        <AddonTitleBold style={styles.fill}>{t('flight.add.on.insurance.detail.title')}</AddonTitleBold>
        {!!urlReference && (
          <Button
            type="clear"
            size="small"
            text={t('flight.add.on.see.detail')}
            onPress={() => openDocument(urlReference)}
          />
        )}
      </View>
      {coverages
        .filter(({ coverageAmount }) => coverageAmount > 0)
        .map(({ key, coverageAmount }) => (
          <View key={key} style={styles.coverage}>
            <TextStyled size="extraSmall" style={styles.fill}>
              {t(key)}
            </TextStyled>
            <TextStyled size="extraSmall" weight="semibold">{`${wholeAmount(coverageAmount)} ${currency}`}</TextStyled>
          </View>
        ))}
    </Card>
  );
}

/**
 * `product` takes the width the price leaves, which keeps the price at the right edge. `name` has
 * to be able to shrink inside it: React Native does not shrink items by default, so a long name
 * would push the tick out instead of being cut to one line. `fill` does the same work for the
 * labels in the lower part, pushing the button and the amounts to the right.
 */
const useStyles = themedStyles(({ button }) => ({
  card: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 32, height: 32, borderRadius: 8 },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  priceBox: { alignItems: 'flex-end' },
  price: { marginVertical: 0, color: button.primaryNormal },
  coverage: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1, marginVertical: 0 },
}));
