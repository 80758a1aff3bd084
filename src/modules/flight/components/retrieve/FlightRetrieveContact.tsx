/*
 * Puts a heading over a contact card filled from the booking's contact person, and greys the card
 * once the booking has passed or is canceled; without a status it is not grey.
 */
import { StyleSheet, View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { ContactInfo } from '../../models/booking/ContactInfo';

/** The contact person of a booking. */
export function FlightRetrieveContact({ contact, status }: { contact: ContactInfo; status?: BookingStatusEnum }) {
  const { t } = useTranslation();
  // One text serves twice, as the heading of the block and as the tag on the card.
  const title = t('flight.retrieve.contact.person.title');
  return (
    <View style={styles.block}>
      <Title text={title} />
      <ContactCard
        name={contact.fullname}
        email={contact.email}
        phone={contact.fullPhoneNumberWithoutSymbol}
        tag={title}
        isGrey={status === BookingStatusEnum.PASSED || status === BookingStatusEnum.CANCELED}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
