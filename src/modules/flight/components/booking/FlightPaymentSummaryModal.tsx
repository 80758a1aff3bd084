/*
 * Shows the journeys of the cart with their prices in a bottom sheet, above a fixed foot with the
 * terms, the total and the pay button. Amounts come from the cart store and are read while
 * drawing, so the observer draws again when they change. The tick for the terms is the only state
 * kept here, and it alone unlocks the button. Paying and closing are left to the caller.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { TermConditionPolicy } from '@/modules/checkout/components/TermConditionPolicy';
import type { CartStore } from '../../stores/booking/CartStore';
import { FlightSummaryJourneyList } from './FlightSummaryJourneyList';

/**
 * The sheet never changes `visible` itself: a press on the pay button calls onSubmit and nothing
 * more, so the caller decides when the sheet goes away.
 */
type Props = { visible: boolean; cartStore: CartStore; onClose: () => void; onSubmit: () => void };

/** The last look before the booking: what it costs, and what the traveller agrees to. */
export const FlightPaymentSummaryModal = observer(function FlightPaymentSummaryModal(props: Props) {
  const { visible, cartStore, onClose, onSubmit } = props;
  const { cartModels, currency, totalPrice } = cartStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Starts unticked when the component mounts. It is tied to the mount and not to `visible`, so it
  // keeps its value for as long as the parent leaves the component in the tree.
  const [isAccept, setIsAccept] = useState(false);
  // Only the list of journeys lies in the scroll view. Terms, total and button stand outside it,
  // so they stay in sight however many travellers there are.
  return (
    <ModalBottom visible={visible} onClose={onClose} coverScreen={false}>
      <Title type="normal" text={t('flight.modal.detail.summary.title')} style={styles.header} />
      <ScrollViewWapper showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.body}>
        <FlightSummaryJourneyList cartModels={cartModels} currency={currency} cartStore={cartStore} />
      </ScrollViewWapper>
      <View style={styles.foot}>
        <TermConditionPolicy
          context="flight"
          keySuffix=".flight"
          isAccept={isAccept}
          onToggleAccept={() => setIsAccept(!isAccept)}
        />
        <View style={styles.total}>
          <Text weight="semibold">{t('flight.modal.total.amount.title')}</Text>
          <View>
            <Text weight="bold" right style={styles.amount}>
              {moneyText(totalPrice)}
            </Text>
            <Text right style={styles.currency}>
              {currency}
            </Text>
          </View>
        </View>
        <Button
          type="solid"
          size="large"
          text={t('common.button.pay')}
          disabled={!isAccept}
          onPress={onSubmit}
          containerStyle={styles.button}
        />
      </View>
    </ModalBottom>
  );
});

/**
 * With no growth but with shrinking allowed, the scroll area is as tall as its content for a short
 * list and gives way to the foot for a long one. Without the shrinking, a long list could push the
 * button off the sheet.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  header: { padding: 16, paddingBottom: 8 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
  foot: { backgroundColor: background.white, ...shadows.sheet },
  total: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  amount: { marginVertical: 0, fontSize: FontManager.header, lineHeight: 30, color: typography.textComplete },
  currency: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  button: { padding: 16, paddingTop: 4 },
}));
