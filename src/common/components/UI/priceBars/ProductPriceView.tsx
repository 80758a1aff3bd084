import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { priceText } from './priceText';
import { type Promotion, type PromotionType, TagPricePromotion } from './TagPricePromotion';

type ProductPrice = {
  sellingPrice: number | string;
  /** The price before the discount; 0 for none. */
  fullPrice?: number | string | null;
  currency: string;
  /** "/day", shown with `isPerUnit` only. */
  textPerUnit?: string;
  isPerUnit?: boolean;
  /** A last line, shown with `isDetail` only: "Taxes included". */
  textDetail?: string;
  isDetail?: boolean;
};

type Props = {
  /** May be left out with the type "disable". */
  dataPrice?: ProductPrice;
  dataPromotion?: Promotion;
  /** "disable" shows `textDisable` in place of the prices. */
  type?: PromotionType;
  textDisable?: string;
  /** A press on the tag. */
  onPress?: () => void;
  useDecimalPoint?: boolean;
  /** The unit stands under the price, not behind it. */
  isUnitBelow?: boolean;
  /** The block, its price column, and the prices. */
  style?: StyleProp<ViewStyle>;
  containerPriceStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The prices of a product's card: what a member saves on the left, what it costs on the right. */
export function ProductPriceView(props: Props) {
  const {
    dataPrice,
    dataPromotion,
    type = 'inactive',
    textDisable,
    onPress,
    useDecimalPoint,
    isUnitBelow,
    ...look
  } = props;
  const styles = useStyles();
  return (
    <View style={[styles.row, look.style]}>
      {dataPromotion && (
        <View style={styles.promotion}>
          <TagPricePromotion type={type} data={dataPromotion} onPress={onPress} useDecimalPoint={useDecimalPoint} />
        </View>
      )}
      <View style={[styles.price, look.containerPriceStyle]}>
        {type === 'disable'
          ? !!textDisable && (
              <Text weight="bold" right style={styles.disabled}>
                {textDisable}
              </Text>
            )
          : dataPrice && (
              <Prices
                {...dataPrice}
                isUnitBelow={isUnitBelow}
                useDecimalPoint={useDecimalPoint}
                style={look.textStyle}
              />
            )}
      </View>
    </View>
  );
}

function Prices(
  props: ProductPrice & Pick<Props, 'useDecimalPoint' | 'isUnitBelow'> & { style?: StyleProp<TextStyle> },
) {
  const {
    sellingPrice,
    fullPrice,
    currency,
    textPerUnit,
    isPerUnit,
    textDetail,
    isDetail,
    isUnitBelow,
    useDecimalPoint,
    style,
  } = props;
  const unit = isPerUnit && textPerUnit;
  const styles = useStyles();
  return (
    <>
      <Text right style={style}>
        {!!fullPrice && Number(fullPrice) !== 0 && (
          <Text weight="medium" strikethrough style={styles.fullPrice}>
            {priceText(fullPrice, currency, useDecimalPoint)}
          </Text>
        )}
        <Text weight="bold" style={styles.sellingPrice}>
          {` ${priceText(sellingPrice, currency, useDecimalPoint)}`}
        </Text>
        {!!unit && !isUnitBelow && <Text style={styles.unit}>{unit}</Text>}
      </Text>
      {!!unit && isUnitBelow && (
        <Text right style={styles.unitBelow}>
          {unit}
        </Text>
      )}
      {isDetail && !!textDetail && (
        <Text right style={styles.detail}>
          {textDetail}
        </Text>
      )}
    </>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  promotion: { flex: 1, alignItems: 'flex-start' },
  // No `flex`: on phones it would win over a caller's `flexBasis`.
  price: { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignItems: 'flex-end' },
  fullPrice: { fontSize: FontManager.small, color: typography.textPlaceholder },
  sellingPrice: { fontSize: FontManager.header, color: typography.textButton },
  unit: { fontSize: FontManager.small, color: typography.textButton },
  unitBelow: { fontSize: FontManager.extraSmall },
  detail: { fontSize: FontManager.extraBage - 2, color: typography.textPlaceholder },
  disabled: { fontSize: FontManager.header, color: typography.textDisable },
}));
