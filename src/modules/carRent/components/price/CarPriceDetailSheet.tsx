/*
 * Shows the price breakdown from the live selection and add-on stores, where CarPriceDetail takes
 * a finished object. The head and the total stay in place while the car's line and the add-on
 * lines scroll between them.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AddOnLines, PriceInfoCar } from './PriceInfoCar';
import { SheetHead } from './SheetHead';
import { TotalRow } from './TotalRow';

/** What the price bar's amount is made of. */
export const CarPriceDetailSheet = observer(function CarPriceDetailSheet() {
  const { CarSelectedUIStore, CarAddOnUIStore } = useStores().CarRootStore;
  // getBalance is a value and not a method to call, in spite of its name. Reading it during render
  // lets the observer follow it.
  const { carData, days, getBalance, currency } = CarSelectedUIStore;
  const { t } = useTranslation();
  const { bottom } = useInsets();
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 24 }]}>
      <SheetHead title={t('car.rental.total.price')} />
      <ScrollView contentContainerStyle={styles.lines}>
        <PriceInfoCar amount={1} name={carData.model} amountDay={days} price={getBalance} currency={currency} />
        <AddOnLines lines={CarAddOnUIStore.addOns} />
      </ScrollView>
      <HairlineDivider />
      <TotalRow total={CarAddOnUIStore.getAmountNumber} currency={currency} hasDepositNote />
    </View>
  );
});

/**
 * flexShrink lets a long list give way to the height at hand, so that the total stays in view.
 */
const styles = StyleSheet.create({ sheet: { flexShrink: 1 }, lines: { gap: 8, paddingBottom: 16 } });
