/*
 * Renders one add-on as a card with icon, wording, price and a control for its quantity. The card
 * holds no count of its own: it shows the quantity of the item and reports the wanted new one
 * through `onChange`, so the display moves only once the owner passes in a changed item.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { StepperValueView } from '@/common/components/UI/StepperValueView';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarIconManager } from '../../managers/CarIconManager';
import type { CarOptional } from '../../models/booking/CarOptional';
import { CardShadow } from '../cards';
import { amountText } from '../carTexts';
import { useCarStyles } from '../useCarStyles';

type Props = {
  item: CarOptional;
  /** It is taken or not; else it is counted. */
  checkBox: boolean;
  /**
   * Set by the owner when no more may be added. It blocks the plus button of the stepper; the
   * upper limit itself is not known here.
   */
  disableMax: boolean;
  /**
   * Receives the new quantity, not the difference. The checkbox sends 0 or 1, the stepper the
   * present quantity plus or minus 1; minus is disabled at 0, so it does not ask for -1.
   */
  onChange: (quantity: number) => void;
};

/** An add-on, its price for the whole rental, and how many are chosen. */
export function CarAddOnItem({ item, checkBox, disableMax, onChange }: Props) {
  const { key, title, description, amount, currencyCode, quantity } = item;
  const { t } = useTranslation();
  const car = useCarStyles();
  const { Min_20px, Plus_20px } = ImageManager.v2.icon20;
  // Decimals are cut off, not rounded: 1299.99 shows as 1299. This touches the text alone, the
  // item keeps its full amount.
  const price = amountText(Math.trunc(amount), currencyCode);
  return (
    <CardShadow style={[car.row, styles.card]}>
      <SVGBase xml={CarIconManager.getIcon(key)} width={32} height={32} />
      <View style={car.fill}>
        <Text weight="bold">{title}</Text>
        {!!description && <Text style={car.note}>{description}</Text>}
        <Text weight="semibold" style={car.link}>
          {price}
        </Text>
      </View>
      {checkBox ? (
        <CheckBox
          value={quantity !== 0}
          accessibilityLabel={`${title}, ${price}`}
          onPress={() => onChange(quantity ? 0 : 1)}
        />
      ) : (
        <View style={styles.stepper}>
          <Step
            picture={Min_20px}
            label={`${t('stepper.less')} ${title}`}
            disabled={quantity === 0}
            onPress={() => onChange(quantity - 1)}
          />
          <StepperValueView value={quantity} />
          <Step
            picture={Plus_20px}
            label={`${t('stepper.more')} ${title}`}
            disabled={disableMax}
            onPress={() => onChange(quantity + 1)}
          />
        </View>
      )}
    </CardShadow>
  );
}

function Step({
  picture,
  label,
  ...touch
}: {
  picture: string;
  label: string;
  disabled: boolean;
  onPress: () => void;
}) {
  // `touch` carries both `disabled` and `onPress`, so the press lock, the accessibility state and
  // the paler icon all follow the same flag.
  const { icon } = useTheme().color;
  return (
    <Touchable {...touch} accessibilityLabel={label} aria-disabled={touch.disabled} hitSlop={6} style={styles.step}>
      <SVGBase xml={picture} width={20} height={20} color={touch.disabled ? icon.fillEmpty : icon.fillPrimary} />
    </Touchable>
  );
}

/**
 * A step is 32 wide, and a hit slop of 6 on both sides brings its touch width to 44, equal to its
 * height. The 20 wide icon leaves 6 free at each side, which the negative margin takes back so
 * that the plus ends level with the card's content.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  stepper: { flexDirection: 'row', alignItems: 'center', marginRight: -6 },
  step: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
});
