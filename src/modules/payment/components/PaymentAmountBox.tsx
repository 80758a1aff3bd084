/*
 * Draws the price summary of a booking from `detailBooking`, and below it a link to the
 * traveller's bookings. The figures come ready from the caller and are only formatted here.
 * `PaymentUIStore` tells whether time has run out and takes the request to open the price detail,
 * while `AlertStore` shows the question asked before leaving for the bookings.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { Row, RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnounced } from '@/common/functions/hook/useAnnounced';
import { useStores } from '@/common/functions/hook/useStores';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingAmounts } from '../models/bookingAmounts';
import { WrapDetailBooking } from './panels';

/**
 * These are SVG markup strings, handed to `SVGBase` as `xml` and coloured there, so one drawing
 * serves both the open and the expired state.
 */
const { Bookmark_16px, Booking_16px, Infomation_16px, Right_16px } = ImageManager.v2.icon16;

/** What is to be paid, and for which booking; grey once the time to pay is over. */
export const PaymentAmountBox = observer(function PaymentAmountBox({
  detailBooking,
}: {
  detailBooking: BookingAmounts;
}) {
  const { PaymentUIStore, AlertStore } = useStores();
  // This one flag drives the grey texts, the pale icons, the mode of the points tag and the
  // blocked touches.
  const { isExpiration } = PaymentUIStore;
  // `totalAmount` may be 0, and the price line then falls back to `amount`: with 0 and 1030 it
  // shows 1030. `delPrice` and `point` may be missing; `Number(undefined)` is NaN, which is not
  // above 0, so their parts are left out.
  const { bookingID = '', currency, amount, totalAmount, isInstalment, processingFee, point, delPrice } = detailBooking;
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Either a style or `false`, which React Native skips, so it can be passed alone or within a
  // style array.
  const grey = isExpiration && styles.grey;
  // A card or a counter can cost more.
  useAnnounced(`${t('payment.channel.totalAmount')}: ${currency} ${moneyText(amount)}`);
  // Used for the booking price and the fee. The total is written out separately, because there the
  // currency stands in front and the number is larger.
  const price = (value: number) => <Money value={value} currency={currency} isOver={isExpiration} />;

  // Leaving the payment is confirmed first. Both buttons must close the alert themselves; only the
  // first one also leaves.
  const askForBooking = () =>
    AlertStore.show({
      header: t('payment.alert.viewMybooking.header'),
      title: t('payment.alert.viewMybooking.title'),
      actions: [
        {
          text: t('alert.account.button.yes'),
          onPress: () => {
            // The handler is optional: without one, this button merely closes the alert.
            PaymentUIStore.propMain?.onMyBooking?.(false);
            AlertStore.close();
          },
        },
        { text: t('alert.account.button.cancel'), onPress: () => AlertStore.close() },
      ],
    });

  // After expiry the wrapper gets `pointerEvents` 'none', which stops the total from opening the
  // detail. The link to the bookings stands outside the wrapper on purpose of that rule: it turns
  // grey but can still be pressed.
  return (
    <>
      <WrapDetailBooking pointerEvents={isExpiration ? 'none' : 'auto'}>
        <Line icon={Bookmark_16px} label={t('payment.channel.IDBooking')} isOver={isExpiration}>
          <Text weight="semibold" style={grey}>{` ${bookingID}`}</Text>
        </Line>
        <Line
          icon={Booking_16px}
          label={t(isInstalment ? 'payment.instalment.price' : 'payment.channel.bookingpPrice')}
          isOver={isExpiration}
        >
          {price(totalAmount || amount)}
        </Line>
        {processingFee > 0 && (
          <Line icon={Infomation_16px} label={t('payment.channel.processingFee')} isOver={isExpiration}>
            {price(processingFee)}
          </Line>
        )}
        <Divider />
        <Row ifJusBetween style={styles.row}>
          <Text weight="bold" style={grey}>
            {t('payment.channel.totalAmount')}
          </Text>
          <RowTouchableOpacity
            hitSlop={12}
            onPress={() => {
              // Only raises a flag in the store; the detail itself is not rendered here.
              PaymentUIStore.modalDetail = true;
            }}
            style={styles.total}
          >
            {Number(delPrice) > 0 && (
              <Text strikethrough style={styles.grey}>
                {`(${moneyText(delPrice ?? 0)})`}
              </Text>
            )}
            <Text style={grey}>{currency}</Text>
            <Text weight="bold" style={[styles.amount, isExpiration && styles.amountOver]}>
              {moneyText(amount)}
            </Text>
            <SVGBase xml={Right_16px} width={16} height={16} color={isExpiration ? icon.fillEmpty : icon.fillPrimary} />
          </RowTouchableOpacity>
        </Row>
        {Number(point) > 0 && (
          <Row ifJusBetween style={styles.row}>
            <Text style={grey}>{t('payment.channel.receivePoint')}</Text>
            <Tag
              mode={isExpiration ? 'information' : 'alert'}
              text={`${moneyText(point ?? 0)} ${t('payment.channel.point')} `}
            />
          </Row>
        )}
      </WrapDetailBooking>
      <RowTouchableOpacity onPress={askForBooking} style={styles.booking}>
        <SVGBase
          xml={ImageManager.v2.icon24.Booking_24px}
          width={24}
          height={24}
          color={isExpiration ? icon.fillEmpty : icon.fillPrimary}
        />
        <Text underline style={[styles.link, grey]}>
          {t('payment.channel.my.booking')}
        </Text>
      </RowTouchableOpacity>
    </>
  );
});

/**
 * `children` is the value at the right end of the line, already styled by the caller; `isOver`
 * reaches only the icon and the label.
 */
type LineProps = { icon: string; label: string; isOver: boolean; children: ReactNode };

function Line({ icon, label, isOver, children }: LineProps) {
  const styles = useStyles();
  const colours = useTheme().color.icon;
  return (
    <Row ifJusBetween style={styles.row}>
      <View style={styles.label}>
        <SVGBase xml={icon} width={16} height={16} color={isOver ? colours.fillEmpty : colours.fillPrimary} />
        <Text style={[styles.labelText, isOver && styles.grey]}>{label}</Text>
      </View>
      {children}
    </Row>
  );
}

/**
 * The currency is nested in the number's own text, so both flow as one line. It is grey at any
 * time, and `isOver` turns the number grey as well.
 */
function Money({ value, currency, isOver }: { value: number; currency: string; isOver: boolean }) {
  const styles = useStyles();
  return (
    <Text weight="semibold" style={isOver && styles.grey}>
      {`${moneyText(value)} `}
      <Text style={styles.grey}>{currency}</Text>
    </Text>
  );
}

/**
 * `label` and `labelText` may shrink, so a long translation wraps instead of pushing the price off
 * the row. `amountOver` has to follow `amount` where they are combined, since the later colour
 * wins.
 */
const useStyles = themedStyles(({ typography }) => ({
  row: { alignItems: 'center', gap: 12 },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  labelText: { flexShrink: 1 },
  total: { alignItems: 'center', gap: 6 },
  amount: { fontSize: FontManager.remark, color: typography.textComplete },
  amountOver: { color: typography.textDisable },
  grey: { color: typography.textPlaceholder },
  booking: { alignSelf: 'center', alignItems: 'center', gap: 6, marginTop: 16, paddingVertical: 4 },
  link: { color: typography.textTextLink },
}));
