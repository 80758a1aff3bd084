import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { priceText } from './priceText';

export type Promotion = {
  price: number;
  currency: string;
  /** The label; it tells of the member price when absent or empty. */
  text?: string;
  /** What it is the price of, for a screen reader that meets many such tags in a list. */
  subject?: string;
};

export type PromotionType = 'active' | 'inactive' | 'disable';

type Props = {
  data: Promotion;
  /** "active" is what a member saves, "inactive" what a guest would. */
  type?: PromotionType;
  onPress?: () => void;
  useDecimalPoint?: boolean;
};

/** A tag in two parts: the amount saved, and why. */
export function TagPricePromotion({ data, type = 'inactive', onPress, useDecimalPoint = false }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const label = data.text || t(type === 'active' ? 'common.promotion.tag.active' : 'common.promotion.tag.inactive');
  const look = type === 'active' || type === 'inactive' ? type : 'disable';
  const price = priceText(data.price, data.currency, useDecimalPoint);
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={data.subject && `${price} ${label}, ${data.subject}`}
        disabled={!onPress}
        onPress={onPress}
        style={styles.tag}
      >
        <View style={[styles.amount, styles[look]]}>
          <Text style={styles.price}>{price}</Text>
        </View>
        <View style={[styles.label, styles[`${look}Label`]]}>
          <Text weight="semibold" numberOfLines={2} style={[styles.text, styles[`${look}Text`]]}>
            {label}
          </Text>
        </View>
      </Touchable>
    </View>
  );
}

const useStyles = themedStyles(({ icon, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  tag: { flexDirection: 'row', flexShrink: 1, height: 32, overflow: 'hidden', borderRadius: 8 },
  // The amount is always whole; the label gives way.
  amount: { minWidth: 70, height: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  price: { fontSize: FontManager.small, color: typography.textWhite },
  label: { flexShrink: 1, height: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  text: { marginTop: 2, fontSize: FontManager.extraBage - 2, lineHeight: 14, textAlign: 'center' },
  inactive: { backgroundColor: icon.error },
  inactiveLabel: { backgroundColor: '#FFDFDB' },
  inactiveText: { color: typography.textPrimary },
  active: { backgroundColor: icon.complete },
  activeLabel: { backgroundColor: '#D5FFD4' },
  activeText: { color: typography.textComplete },
  disable: { backgroundColor: icon.disable },
  disableLabel: { backgroundColor: icon.disable },
  disableText: { color: icon.disable },
}));
