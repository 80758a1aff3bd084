/*
 * Sums up a booking's payment on a card of two lines, the state and the total, and opens the price
 * breakdown in a popup when pressed. The payment state selects both the icon and the label, while
 * prices feeds both the total and the popup, so the two amounts agree. Whether the popup is open
 * is the only state held here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Popup } from '@/common/components/UI/Popup';
import { useTranslation } from '@/core/locale/useTranslation';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { localePayment, localeRetrieve } from '../../locale/booking';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import type { BookingStanding } from '../../models/booking/bookingStanding';
import type { PriceBreakdown } from '../../models/booking/PriceBreakdown';
import { PriceBreakdownView } from '../booking/price/PriceBreakdownView';

type Props = { prices: PriceBreakdown; payment: BookingStanding['payment'] };

/**
 * The later keys win over those spread in before them, so heading and discounts replace the
 * general activity labels; placed above the spread, they could be overwritten by it. The card
 * takes its total label from here as well, which keeps its wording equal to that in the popup.
 */
const priceLabels = {
  ...activitiesLabels.price,
  heading: localePayment.paymentDetailTitle,
  discounts: 'tour.retrieve.booking.discount.title',
};

/**
 * Whether a booking is paid, and on a line of its own what it costs: with a card's fee, more was paid. A press shows how
 * the amount comes about.
 */
export function PaymentDetailCard({ prices, payment }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const [isOpen, setIsOpen] = useState(false);
  const { Clock_16px, Check_Fill_16px, Close_16px, Right_S_16px } = ImageManager.v2.icon16;
  // Built on each render because the colours come from the current theme. It needs an entry for
  // each payment state: the entry is spread into SVGBase as xml and color, and without one the
  // icon would have neither. For example, 'paid' gives the filled check in the complete colour.
  const paymentStatusStyle = {
    waitingForPayment: { xml: Clock_16px, color: icon.pending },
    waitingForVoucher: { xml: Clock_16px, color: icon.pending },
    paid: { xml: Check_Fill_16px, color: icon.complete },
    canceled: { xml: Clock_16px, color: icon.error },
    expired: { xml: Close_16px, color: icon.error },
  };
  // The popup stays in the tree and is switched by visible; closing it only sets the flag back.
  return (
    <>
      <Card onPress={() => setIsOpen(true)} style={styles.card}>
        <View style={styles.row}>
          <SVGBase {...paymentStatusStyle[payment]} width={16} height={16} />
          <Text style={styles.label}>{t(localeRetrieve.paymentStatus[payment])}</Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.label}>{t(priceLabels.total)}</Text>
          <Text weight="bold">{amountText(prices.total)}</Text>
          <SVGBase xml={Right_S_16px} width={16} height={16} color={icon.black} />
        </View>
      </Card>
      <Popup visible={isOpen} onClose={() => setIsOpen(false)}>
        <PriceBreakdownView prices={prices} labels={priceLabels} />
      </Popup>
    </>
  );
}

const useStyles = themedStyles(() => ({
  card: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1, fontSize: FontManager.extraSmall },
}));
