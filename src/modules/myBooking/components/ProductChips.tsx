/*
 * Draws product choices as chips, without holding the choice itself. The products come from
 * BookingProductConfig, those that are not visible are dropped, and the rest are marked by whether
 * their type is in the caller's selection. A press hands the type back, and the chip changes its
 * look once the caller passes a new selection.
 */
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ProductType } from '../models/productItems';
import { BookingProductConfig } from './BookingProductConfig';

type Props = {
  selected: readonly ProductType[];
  /**
   * Gets the pressed type, whether or not it is selected already; adding, removing or replacing is
   * up to the caller.
   */
  onPress: (type: ProductType) => void;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A chip for every product that is switched on, in a row that scrolls sideways. */
export function ProductChips({ selected, onPress, contentStyle }: Props) {
  // Nothing is taken from the hook here: the names come ready for display from
  // BookingProductConfig, which is called in the render below.
  useTranslation();
  const styles = useStyles();
  // Visible and disable are separate: a product that is not visible gets no chip, while a disabled
  // one is drawn faded and cannot be pressed.
  const products = BookingProductConfig().filter(({ visible }) => visible);
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={[styles.row, contentStyle]}
    >
      {products.map(({ type, name, icon, disable }) => (
        <Touchable
          key={type}
          {...chosenState(selected.includes(type))}
          disabled={disable}
          aria-disabled={disable}
          onPress={() => onPress(type)}
          style={[styles.chip, selected.includes(type) && styles.selected, disable && styles.disabled]}
        >
          <SVGBase xml={icon} width={32} height={32} />
          <Text weight="semibold" style={disable && styles.nameDisabled}>
            {name}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * The border is there in both states and selection changes just its colour, so chips do not shift
 * when pressed. The radius of 20 is half the height, which rounds the ends fully.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  scroll: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  chip: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 6,
    paddingRight: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: background.white,
    backgroundColor: background.white,
    ...shadows.card,
  },
  selected: { borderColor: typography.textComplete },
  disabled: { opacity: 0.8 },
  nameDisabled: { color: typography.textDisable },
}));
