/*
 * Prints the closing line of a bill: a label, the currency and the formatted total, with an
 * optional deposit note below. It adds nothing up, so the caller must pass the final sum.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { useCarStyles } from '../useCarStyles';

/**
 * The currency is printed apart from the number, because moneyText gets the total alone.
 */
type Props = { total: number; currency: string; hasDepositNote?: boolean };

/** What a bill comes to. */
export function TotalRow({ total, currency, hasDepositNote }: Props) {
  const { t } = useTranslation();
  const car = useCarStyles();
  return (
    <View testID="car-total" style={styles.total}>
      <View style={[car.row, styles.line]}>
        <Text weight="bold" style={[car.fill, car.large]}>
          {t('car.rental.TotalAmount')}
        </Text>
        <Text style={car.note}>{currency}</Text>
        <Text weight="bold" style={[styles.amount, car.complete]}>
          {moneyText(total)}
        </Text>
      </View>
      {hasDepositNote && <Text style={car.note}>{t('common.carRental.Cardeposit')}</Text>}
    </View>
  );
}

/**
 * The three texts differ in style, so they are aligned on their baseline instead of their centres.
 */
const styles = StyleSheet.create({
  total: { marginTop: 12 },
  line: { alignItems: 'baseline' },
  amount: { fontSize: FontManager.body },
});
