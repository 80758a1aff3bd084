/*
 * Lists the discount of each tier in a bottom sheet. The tiers come from the shared tier hook and
 * are drawn in the order it gives, while the sheet's frame, heading and scrolling are left to the
 * common tier sheet.
 */
import { View } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useTier } from '../pieces/useTier';
import { TierSheet, type TierSheetProps } from './TierSheet';

/**
 * Each row is keyed by its tier, so a tier may appear only once in the list. The percent sign is
 * passed to the translation beside the number, so the sentence decides where it goes.
 */
export function ModalDiscountTier(sheet: TierSheetProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { tierListToRender } = useTier();
  return (
    <TierSheet {...sheet} title={t('kudora.discount.by.tier.title')} subtitle={t('kudora.discount.by.tier.subtitle')}>
      <View style={styles.list}>
        {tierListToRender.map(({ tier, icon, shortTitle, save }, index) => (
          <Row key={tier} style={[styles.row, index > 0 && styles.later]}>
            <Row style={styles.tier}>
              <SVGBase xml={icon} />
              <Text weight="semibold">{shortTitle}</Text>
            </Row>
            <Text style={styles.text}>
              {t('kudora.discount.by.tier.list.text', { tier: shortTitle, save, unit: '%' })}
            </Text>
          </Row>
        ))}
      </View>
    </TierSheet>
  );
}

/**
 * The line belongs to the top of every row but the first, so none is left hanging at either end of
 * the list.
 */
const useStyles = themedStyles(({ dividers }) => ({
  list: { paddingHorizontal: 10 },
  row: { alignItems: 'center', gap: 12, paddingVertical: 16 },
  later: { borderTopWidth: 1, borderColor: dividers.defaultBoarder },
  tier: { alignItems: 'center', gap: 8, width: '30%', minWidth: 112 },
  text: { flex: 1 },
}));
