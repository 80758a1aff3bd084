/*
 * Lays out a booking as sections: packages with their status, the contact, the visitors, and the
 * payment. The booking supplies the contents and its standing decides how they are shown. The
 * selected index belongs to the parent: the carousel reports a swipe through onSelect, the parent
 * passes the index back, and the visitors change with it.
 */
import { StyleSheet } from 'react-native';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { useTranslation } from '@/core/locale/useTranslation';
import { openDocument } from '@/core/navigation/openDocument';
import { BookingStatusLine } from '@/modules/checkout/components/BookingStatusLine';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import { Section } from '@/modules/checkout/components/Section';
import { upcomingText } from '@/modules/checkout/models/upcomingText';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { localeBookingInfo, localeRetrieve } from '../../locale/booking';
import { localeConfirmation } from '../../locale/stores';
import type { ActivityBooking } from '../../models/booking/ActivityBooking';
import type { BookingStanding } from '../../models/booking/bookingStanding';
import { ActivitiesShowCaseCard } from '../booking/ActivitiesShowCaseCard';
import { PackageCarousel } from '../booking/PackageCarousel';
import { ProductHeading } from '../booking/ProductHeading';
import { ExtenderInCard } from './ExtenderInCard';
import { PaymentDetailCard } from './PaymentDetailCard';

type Props = {
  booking: ActivityBooking;
  standing: BookingStanding;
  /**
   * An index into booking.packages. It picks the visitors but is not given to the carousel, so
   * changing it from outside does not move the slides.
   */
  selected: number;
  onSelect: (index: number) => void;
};

const { PENDING, COMPLETED, PASSED, CANCELED } = BookingStatusEnum;
/**
 * Keyed by the enum's values; a status added to the enum needs its label here as well.
 */
const statusLabels = {
  [PENDING]: localeRetrieve.bookingStatus.pending,
  [COMPLETED]: localeRetrieve.bookingStatus.completed,
  [PASSED]: localeRetrieve.bookingStatus.passed,
  [CANCELED]: 'activities.booking.status.canceled',
};

/** A booking's packages, its people and its payment. The visitors are those of the package in view. */
export function RetrieveContent({ booking, standing: { status, payment, daysLeft }, selected, onSelect }: Props) {
  const { t } = useTranslation();
  const { bookingHolder: holder, packages } = booking;
  // Follows the booking's status, not its payment, and greys the package cards, the contact and
  // the visitors together.
  const isGrey = status === CANCELED;
  // Doubles as a flag below. While the voucher is awaited, the status line is given COMPLETED
  // whatever the real status is, along with this text, and the package cards get no
  // ExtenderInCard, so no voucher number or button shows. Both tests are for truthiness, so the
  // translation must not be empty.
  const waitingText = payment === 'waitingForVoucher' ? t(localeRetrieve.paymentStatus.waitingForVoucher) : undefined;
  // Every package's button opens the same document, as the pdfFileUrl belongs to the booking and
  // not to the package. If selected points past the last package, as it must when there are none,
  // the optional chaining leaves the visitors' section with its title alone instead of throwing.
  return (
    <MainLayout style={styles.body}>
      <Section>
        <ProductHeading>
          <BookingStatusLine
            status={waitingText ? COMPLETED : status}
            waitingText={waitingText}
            upcomingText={upcomingText(daysLeft)}
            labels={statusLabels}
          />
        </ProductHeading>
        <PackageCarousel
          items={packages}
          onSelect={onSelect}
          renderItem={(item) => (
            <ActivitiesShowCaseCard
              item={item}
              footerText={t(localeBookingInfo.showCaseCardFooterText)}
              disableAll={isGrey}
              retrieveExtendedComponent={
                !waitingText && (
                  <ExtenderInCard
                    status={status}
                    voucherNumbers={item.bookingSourceReference}
                    onPress={() => openDocument(booking.pdfFileUrl)}
                  />
                )
              }
            />
          )}
        />
      </Section>
      <Section title={t(localeConfirmation.contactTitle)}>
        <ContactCard
          name={holder.fullName}
          email={holder.email}
          phone={holder.numbers}
          tag={t(localeConfirmation.contractInfoTag)}
          isGrey={isGrey}
        />
      </Section>
      <Section title={t(localeConfirmation.visitorTitle)}>
        {packages[selected]?.visitors.map(({ fullName, email, numbers }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a visitor is known by their position
          <ContactCard key={position} name={fullName} email={email} phone={numbers} isGrey={isGrey} />
        ))}
      </Section>
      <Section title={t(localeRetrieve.paymentDetailTitle)}>
        <PaymentDetailCard prices={booking.prices} payment={payment} />
      </Section>
    </MainLayout>
  );
}

const styles = StyleSheet.create({ body: { gap: 20, paddingTop: 8 } });
