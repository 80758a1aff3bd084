/*
 * Lays out the bill of a booking as a header with badges and a white panel of price lines. The
 * lines run in a fixed order: the rental, add-ons, discounts, fee and total. Each optional part
 * brings its heading only when it has something to show. Amounts come ready from the record;
 * nothing is added up here, so the lines and the total agree only as far as the record does.
 */
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { CarBookingRecord } from '../../models/retrieve/CarBookingRecord';
import { AddOnLines, DiscountLines, PriceInfoCar } from '../price/PriceInfoCar';
import { TotalRow } from '../price/TotalRow';
import { useCarStyles } from '../useCarStyles';
import { BookingStatusBadge } from './BookingStatusBadge';

/**
 * The status is only handed on to the badge, which is why its enum is imported as a type here.
 */
type Props = { booking: CarBookingRecord; status?: BookingStatusEnum; upcomingText: string };

/** A booking's bill. */
export function CarPaymentDetails({ booking, status, upcomingText }: Props) {
  // The product may be absent, and then the rental line is left out while the model name above it
  // stays. Of the payment channel only PAY_LATER is told apart; every other type reads as paid.
  const { product, payment, paymentChannel } = booking;
  // One currency serves the rental, the fee and the total.
  const { model, currency, addOns, discounts } = booking.pricedCar;
  const { t } = useTranslation();
  const car = useCarStyles();
  const styles = useStyles();
  // A plain function that returns an element, not a component. Used as a component it would have a
  // new identity at each render, and React would mount the titles anew.
  const heading = (text: string) => <Title type="normal" text={text} style={styles.heading} />;
  return (
    <View style={styles.panel}>
      <View style={car.row}>
        <Title text={t('flight.retrieve.payment.detail')} style={car.fill} />
        <BookingStatusBadge
          status={status}
          text={upcomingText}
          textPayment={
            paymentChannel.type === 'PAY_LATER'
              ? t('car.rental.payment11')
              : t('car.rental.payment.type3', { context: 'paid' })
          }
        />
      </View>
      <View testID="car-bill" style={styles.bill}>
        <Title type="normal" text={model} />
        {product && (
          <PriceInfoCar
            amount={1}
            name={model}
            amountDay={product.quantity}
            price={product.amount}
            currency={currency}
          />
        )}
        {addOns.length > 0 && heading(t('carRentel.model.addons'))}
        <AddOnLines lines={addOns} />
        {discounts.length > 0 && heading(t('car.modal.details.special.offer'))}
        <DiscountLines lines={discounts} />
        {payment.amountFee !== 0 && (
          <>
            {heading(t('car.payment.fee'))}
            <PriceInfoCar name={t('carRental.processing.fee')} price={payment.amountFee} currency={currency} />
          </>
        )}
        <View style={styles.heading}>
          <HairlineDivider />
          <TotalRow total={payment.price} currency={currency} />
        </View>
      </View>
    </View>
  );
}

/**
 * The colours come from the theme, so this is a hook and must be called inside a component. The
 * heading margin also sets the total apart from the lines above it.
 */
const useStyles = themedStyles(({ background }) => ({
  panel: { gap: 12, padding: MAIN_PADDINGHORIZONTAL, paddingBottom: 32, backgroundColor: background.whiteOverlay },
  bill: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: background.white },
  heading: { marginTop: 12 },
}));
