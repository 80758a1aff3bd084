/*
 * Shows a booking's price groups, its total and its payment state, with a button for the receipt
 * when the store allows one. The prices are worked out from the reservation, whereas the status,
 * fee, currency and receipt address come from the store. The fee goes two ways: into the groups,
 * so that it can be listed, and onto the total. As an observer the block follows changes to the
 * observable store values it reads.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { openDocument } from '@/core/navigation/openDocument';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { Reservation } from '../../models/booking/Reservation';
import { bookedPrices } from '../../stores/booking/bookedPrices';
import type { RetrieveBookingUIStore } from '../../stores/retrieve/RetrieveBookingUIStore';
import { PriceRows } from '../booking/PriceRows';
import { priceGroups } from '../booking/priceGroups';

type Props = { reservation: Reservation; store: RetrieveBookingUIStore };

/** What a booking costs, whether it is paid, and the receipt. */
export const FlightRetrievePaymentDetail = observer(function FlightRetrievePaymentDetail({
  reservation,
  store,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Clock_16px, Close_16px, Check_Fill_16px, bill_16px } = ImageManager.v2.icon16;
  // Reading the store during the render, and not in a callback, is what lets the observer notice a
  // change of these values.
  const { bookingStatus: status, paymentFee, currency, receiptDocumentURL } = store;
  // Only a pending and a canceled booking are singled out; every other status, a passed one too,
  // reads as paid. The third value is the end of a translation key: 'waiting.payment' becomes
  // 'flight.retrieve.status.waiting.payment', so renaming one means changing the translations with
  // it.
  const [picture, color, state] =
    status === BookingStatusEnum.PENDING
      ? [Clock_16px, icon.pending, 'waiting.payment']
      : status === BookingStatusEnum.CANCELED
        ? [Close_16px, icon.error, 'canceled']
        : [Check_Fill_16px, icon.complete, 'paid'];
  // The fee is not passed in here, so the total has to add it: a `totalPrice` of 1000 and a fee of
  // 50 are shown as 1050. Whoever moves the fee into these prices must drop that addition.
  const prices = bookedPrices(reservation);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Title text={t('flight.retrieve.payment.detail')} style={styles.fill} />
        <SVGBase xml={picture} width={16} height={16} color={color} />
        <Text>{t(`flight.retrieve.status.${state}`)}</Text>
      </View>
      <Card style={styles.card}>
        {priceGroups(prices, paymentFee).map(({ label, rows }) => (
          <View key={label} style={styles.group}>
            <Title type="normal" text={t(label)} />
            <PriceRows rows={rows} />
          </View>
        ))}
        <Divider />
        <View style={styles.row}>
          <Text weight="semibold" style={styles.fill}>
            {t('flight.modal.total.amount.title')}
          </Text>
          <Text>{currency}</Text>
          <Text weight="bold" style={styles.total}>
            {moneyText(prices.totalPrice + paymentFee)}
          </Text>
        </View>
      </Card>
      {store.showButtonViewReceipt && (
        <Button
          type="clear"
          size="medium"
          icon={bill_16px}
          iconsize={16}
          text={t('flight.retrieve.view.receipt')}
          onPress={() => openDocument(receiptDocumentURL)}
          containerStyle={styles.receipt}
        />
      )}
    </View>
  );
});

/**
 * `fill` gives a row's first text all the spare width, which pushes the payment state and the
 * amount to the right edge. Both kinds of row share it.
 */
const useStyles = themedStyles(({ typography }) => ({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  card: { gap: 12 },
  group: { gap: 4 },
  total: { fontSize: FontManager.small, color: typography.textComplete },
  receipt: { alignSelf: 'center', marginTop: 8 },
}));
