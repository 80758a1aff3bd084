/*
 * Joins a sort button and the product chips in one bar and keeps no state. Presses on the chips
 * become updates of the caller's selection, while the sort button just reports that it was
 * pressed.
 */
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { toggled } from '@/core/state/toggled';
import type { ProductType } from '../../models/productItems';
import { ProductChips } from '../ProductChips';

type Props = {
  selected: readonly ProductType[];
  /**
   * A state setter and not a plain callback: it has to accept a function of the previous
   * selection.
   */
  onSelect: Dispatch<SetStateAction<readonly ProductType[]>>;
  onOpenModalSort: () => void;
};

/** The bar above a list: its sort button, and the products that it shows. */
export function BookingProductFilter({ selected, onSelect, onOpenModalSort }: Props) {
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  // Works from the latest selection instead of the one in this render, so two quick presses both
  // count.
  const toggle = (type: ProductType) => onSelect((types) => toggled(types, type));
  return (
    <View style={styles.bar}>
      <Touchable accessibilityLabel={t('mybooking.sortby.title')} onPress={onOpenModalSort} style={styles.sort}>
        <SVGBase xml={ImageManager.v2.icon24.Filter_24px} color={fillPrimary} />
      </Touchable>
      <ProductChips selected={selected} onPress={toggle} contentStyle={styles.chips} />
    </View>
  );
}

/**
 * The chips' left padding of 4 overrides the row's 16 on that side, as the sort button already
 * fills the space there; the right side keeps 16.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  sort: { width: 44, height: 44, marginLeft: 6, alignItems: 'center', justifyContent: 'center' },
  chips: { paddingLeft: 4 },
});
