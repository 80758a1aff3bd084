/*
 * Shows a reservation for a last look before booking: flights, coupon and points, travellers,
 * contact and, where the configuration allows it, the tax invoice form. The bookings' data comes
 * from the reservation prop, while discounts and points are read from the cart store. Presses
 * either navigate with the reservation as a parameter or set a field in a store. Being an
 * observer, the content follows the points as soon as they are used or taken back.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import { TaxInvoiceForm } from '@/modules/payment/taxInvoice/TaxInvoiceForm';
import { CouponContainer } from '@/modules/promotion/coupon/components/CouponContainer';
import type { Reservation } from '../../models/booking/Reservation';
import { Flight, type FlightScreenProps } from '../../routes';
import { FlightDetailList } from '../FlightDetailList';
import { onPressDetail } from '../onPressDetail';

/**
 * The reservation is required here, so the caller has to wait until there is one.
 */
type Props = Pick<FlightScreenProps<'ReservationConfirm'>, 'navigation'> & { reservation: Reservation };

/** All that is about to be booked. A press on a person opens the form again. */
export const ReservationConfirmContent = observer(function ReservationConfirmContent({
  navigation,
  reservation,
}: Props) {
  // Both stores hang on the same flight root store: the cart gives the discounts, the other one
  // holds which traveller is being edited.
  const { CartStore: cart, BookingInformationStore } = useStores().FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  // contactInfo may be missing, and its section is then left out as a whole.
  const { journeys, passengers, contactInfo } = reservation;
  const { discounts, kudoraPoint } = cart;
  // One flag for the whole points field. With a discount above zero it shows the points used, in
  // the colours for a completed field; at zero the value is empty, so the placeholder appears.
  const hasPoints = kudoraPoint.discount > 0;
  // The coupon box gets its props as one object from the cart's discounts. The points field
  // depends on hasKudoraPoint, which is separate from hasPoints: the first decides whether the
  // field is there, the second how it looks.
  return (
    <View style={styles.content}>
      <View>
        <SVGBase xml={ImageManager.commons.flight_aircraft_bg} style={styles.aircraft} />
        <Title text={`${t('flight.comfirm.booking.title')} (${journeys.length})`} />
        <FlightDetailList reservation={reservation} onPress={onPressDetail(reservation)} />
      </View>
      <View style={styles.fields}>
        <Title text={t('flight.comfirm.booking.additional.title')} />
        <CouponContainer {...discounts.couponBox} />
        {discounts.hasKudoraPoint && (
          <SelectInput
            type="medium"
            iconLeft={ImageManager.v2.icon20.Discount_20px}
            iconLeftColor={hasPoints ? icon.complete : icon.fillEmpty}
            value={hasPoints ? t('flight.kudora.use', { value: moneyText(kudoraPoint.pointToUse) }) : ''}
            placeholder={t('flight.comfirm.booking.point.placeholder')}
            textInputStyle={hasPoints && { color: typography.textComplete }}
            onPress={() => {
              // Sets a flag on the shared cart and does not navigate, so whatever shows the points
              // has to watch this flag.
              cart.visibleKudoraPoint = true;
            }}
          />
        )}
      </View>
      <View style={styles.fields}>
        <Title text={`${t('flight.comfirm.booking.traveler.title')} (${passengers.length})`} />
        {passengers.map(({ uuid, fullname }, passengerIndex) => (
          <SelectInput
            key={uuid}
            type="medium"
            iconLeft={ImageManager.v2.icon20.User_Fill_20px}
            iconRight={ImageManager.v2.icon16.more_16px}
            value={fullname}
            onPress={() => {
              // Set before navigating, so the store already points at the pressed traveller when
              // the form opens. The index is the position in reservation.passengers.
              BookingInformationStore.PassengerDetailUIStore.activeIndex = passengerIndex;
              // The same index travels as a route parameter; the two must agree, or store and
              // screen would speak of different travellers.
              navigation.navigate(Flight.PassengerDetail, { passengerIndex, reservation });
            }}
          />
        ))}
      </View>
      {contactInfo && (
        <View style={styles.fields}>
          <Title text={`${t('flight.comfirm.booking.contact.title')} (${passengers.length})`} />
          <ContactCard
            name={contactInfo.fullname}
            email={contactInfo.email}
            phone={contactInfo.fullPhoneNumberWithoutSymbol}
            onPress={() => navigation.navigate(Flight.ContactDetail, { reservation })}
          />
        </View>
      )}
      {AppMenuConfigManager.get('flight.tax.invoice').visible && <TaxInvoiceForm />}
    </View>
  );
});

/**
 * The aircraft is positioned absolutely and takes no room in the layout; a top of -18 lifts it
 * above the edge of its section.
 */
const useStyles = themedStyles(() => ({
  content: { gap: 24 },
  aircraft: { position: 'absolute', right: 0, top: -18 },
  fields: { gap: 12 },
}));
