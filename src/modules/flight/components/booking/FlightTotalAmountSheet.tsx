/*
 * Explains the cart's total in a bottom sheet: a heading, the scrolling breakdown, and a bar with
 * the sum. Visibility belongs to the caller, which passes visible and reacts to onClose. Breakdown
 * and bar read the same cart store, so both follow a change of the cart while the sheet is open.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CartStore } from '../../stores/booking/CartStore';
import { FlightTotalAmountBreakdown } from './FlightTotalAmountBreakdown';

type Props = { visible: boolean; onClose: () => void; cartStore: CartStore };

/** Where the amount of the price bars comes from. Lies over the screen that they are on. */
export const FlightTotalAmountSheet = observer(function FlightTotalAmountSheet({ visible, onClose, cartStore }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Serves twice, as the heading of the sheet and as the label beside the sum.
  const title = t('flight.modal.total.amount.title');
  // The bar comes after the scroll view and not inside it, so the sum stays in sight while a long
  // breakdown scrolls.
  return (
    <ModalBottom visible={visible} onClose={onClose} coverScreen={false}>
      <Title type="normal" text={title} style={styles.header} />
      <ScrollViewWapper showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.body}>
        <FlightTotalAmountBreakdown cartStore={cartStore} currency={cartStore.currency} />
      </ScrollViewWapper>
      <View style={styles.total}>
        <Text weight="semibold">{title}</Text>
        <Text weight="bold" style={styles.amount}>
          {moneyText(cartStore.totalPrice)}
        </Text>
      </View>
    </ModalBottom>
  );
});

/**
 * With flexGrow 0 the scroll area is no taller than its content, and with flexShrink 1 it gives
 * way when the content does not fit. Without the shrinking, a long breakdown could push the 64
 * high bar out of the sheet.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  header: { padding: MAIN_PADDINGHORIZONTAL, paddingBottom: 8 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 16 },
  total: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    backgroundColor: background.white,
    ...shadows.sheet,
  },
  amount: { fontSize: FontManager.header, color: typography.textComplete },
}));
