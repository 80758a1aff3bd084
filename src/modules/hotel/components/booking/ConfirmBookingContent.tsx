/*
 * Lays out the confirmation page from the hotel booking store: hotel, rooms, notes, contact, guest
 * and extras. As an observer it redraws when the prebooking, the sign-in state or a chosen person
 * changes. Signing in and picking people go out through the props, while special requests and
 * points are opened on the store directly.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { DetailGuideCard } from '@/common/components/UI/DetailGuideCard';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SavedContact } from '@/modules/checkout/stores/ContactDraft';
import { TaxInvoiceForm } from '@/modules/payment/taxInvoice/TaxInvoiceForm';
import { CouponContainer } from '@/modules/promotion/coupon/components/CouponContainer';
import { BookingNotePolicy } from './BookingNotePolicy';
import { BookingRoom } from './BookingRoom';
import { HeaderInfomation } from './HeaderInfomation';
import { RoomsTitle } from './RoomsTitle';

type Props = { onSignIn: () => void; onPressContact: () => void; onPressGuest: () => void };

/** All that is about to be booked, and what the traveller adds to it. */
export const ConfirmBookingContent = observer(function ConfirmBookingContent(props: Props) {
  const { AuthStore, HotelRootStore } = useStores();
  const { HotelBookingUIStore: store } = HotelRootStore;
  // Read without a check for a missing value: `booking.rooms` and the other fields need a
  // prebooking to be in the store before this is rendered.
  const booking = store.dataPreBooking;
  const { Mail_16px, User_Fill_16px } = ImageManager.v2.icon16;
  // A group booking passes no total, so `RoomsTitle` gets only the number of lines.
  // `onOpemSpecialRequestsModal` is handed over detached from its store, so it must work without
  // being called as a method on it.
  return (
    <View style={styles.content}>
      <HeaderInfomation hotelinfo={booking} />
      <RoomsTitle lines={booking.rooms.length} totalRoom={booking.isGroup ? undefined : booking.totalRoom} />
      {booking.rooms.map((room) => (
        <BookingRoom key={room.bookingIdRef} item={room} onPressRequests={store.onOpemSpecialRequestsModal} />
      ))}
      <BookingNotePolicy notePolicy={booking.notePolicy} />
      {!AuthStore.isAuthenticated && <DetailGuideCard onPress={props.onSignIn} />}
      <PersonField
        label="hotel.booking.contact"
        picture={Mail_16px}
        person={store.contactUIStore.contactUser}
        onPress={props.onPressContact}
      />
      <PersonField
        label="hotel.booking.contactGuest"
        picture={User_Fill_16px}
        person={store.contactGuestsUIStore.contactUser}
        onPress={props.onPressGuest}
      />
      <Extras />
    </View>
  );
});

/**
 * `label` is a translation key that serves twice: with the context 'title' for the heading, and
 * plain for the placeholder.
 */
type PersonProps = { label: string; picture: string; person?: SavedContact; onPress: () => void };

/**
 * Not an observer: it redraws with its parent, which tracks `contactUser` but not the names inside
 * it.
 */
function PersonField({ label, picture, person, onPress }: PersonProps) {
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // Without a person the value is empty, which leaves the placeholder and a pale icon. With one,
  // "Ann" and "Lee" give "Ann Lee".
  return (
    <SelectInput
      useAsterisk
      type="medium"
      title={t(label, { context: 'title' })}
      iconLeft={picture}
      iconLeftColor={person ? icon.fillPrimary : icon.fillEmpty}
      placeholder={t(label)}
      value={person ? `${person.firstName} ${person.familyName}` : ''}
      onPress={onPress}
    />
  );
}

/**
 * The configuration is asked anew on each call. It has to return an entry for the key, since
 * `visible` is read straight from the result.
 */
const isOffered = (key: string) => AppMenuConfigManager.get(key).visible;

/**
 * An observer of its own without props, so a change of coupon or points redraws this part and not
 * the rooms above.
 */
const Extras = observer(function Extras() {
  const { HotelBookingUIStore: store } = useStores().HotelRootStore;
  const { t } = useTranslation();
  const { icon, typography } = useTheme().color;
  const { discounts, kudoraPoint } = store;
  // The discount decides whether points count as used, yet the field shows `pointToUse`. With a
  // discount of 0 the placeholder stays, whatever the number of points.
  const hasPoints = kudoraPoint.discount > 0;
  // Each extra has its own switch in the configuration. The points field also needs
  // `hasKudoraPoint`, so being switched on is not enough to show it.
  return (
    <View style={styles.fields}>
      {isOffered('hotel.booking.coupon') && (
        <>
          <Title text={t('hotel.comfirm.booking.additional.title')} />
          <CouponContainer {...discounts.couponBox} />
        </>
      )}
      {isOffered('hotel.booking.point') && discounts.hasKudoraPoint && (
        <SelectInput
          type="medium"
          iconLeft={ImageManager.v2.icon20.Discount_20px}
          iconLeftColor={hasPoints ? icon.complete : icon.fillEmpty}
          placeholder={t('hotel.comfirm.booking.point.placeholder')}
          value={hasPoints ? t('hotel.kudora.use', { value: moneyText(kudoraPoint.pointToUse) }) : ''}
          textInputStyle={hasPoints && { color: typography.textComplete }}
          onPress={() => store.showKudoraPoint(true)}
        />
      )}
      {isOffered('hotel.tax.invoice') && <TaxInvoiceForm />}
    </View>
  );
});

const styles = StyleSheet.create({ content: { gap: 16 }, fields: { gap: 8 } });
